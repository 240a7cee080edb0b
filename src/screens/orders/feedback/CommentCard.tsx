/*
 * Puts a multiline text box of a given height in a titled card, reusing the title as its
 * accessibility label.
 */
import {Card} from '@/components/CardPage';
import {InputBox} from '@/components/inputs/InputBox';

type Props = {title: string; height: number; value: string; onChangeText: (text: string) => void};

export const CommentCard = ({title, height, ...input}: Props) => (
  <Card title={title}>
    <InputBox multiline accessibilityLabel={title} boxStyle={{height}} {...input} />
  </Card>
);

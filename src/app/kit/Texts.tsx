/*
 * Shows a few shared text styles, each labelled with its own name, and one HTML sample rendered in
 * full and cut to two lines.
 */
import {Text} from 'react-native';
import {Html} from '@/components/Html';
import {useCommonStyles} from '@/theme/common';
import {Example} from './Example';

/**
 * Mixes plain formatting with pasted inline styles, an entity, a right-to-left paragraph, a
 * `javascript:` link and embedded elements. The script and the `onerror` handler would set the
 * page title to 'run', so a changed title shows that they were executed.
 */
const sampleHtml = `
<h2>How we cook</h2>
<p>Broth that <b>simmered overnight</b>, <i>never</i> from a powder. <span style="color:#000;font-family:Times">Pasted from a letter.</span></p>
<ul><li>Noodles made at dawn</li><li>Eggs from the hill &amp; herbs from the roof</li></ul>
<p>Ask us: <a href="https://example.com">example.com</a>, <a href="javascript:alert(1)">or not</a>.</p>
<p>مرق طُهي <b>طوال الليل</b></p>
<script>document.title = 'run'</script><iframe src="https://example.com"></iframe>
<img src="x" onerror="document.title = 'run'">`;

export function Texts() {
  // The style names below are `as const`, so a name missing from these styles is a type error.
  const common = useCommonStyles();
  return (
    <>
      <Example name="useCommonStyles">
        {(
          [
            'futuraBtHeavyFont20',
            'futuraBtHeavyFont16',
            'mediumFont14Normal',
            'mediumFont14',
            'regularFont11',
          ] as const
        ).map(name => (
          <Text key={name} style={common[name]}>
            {name}
          </Text>
        ))}
      </Example>
      <Example name="Html">
        <Html html={sampleHtml} />
      </Example>
      <Example name="Html, two lines">
        <Html html={sampleHtml} numberOfLines={2} />
      </Example>
    </>
  );
}

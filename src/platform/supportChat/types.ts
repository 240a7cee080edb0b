import type {ComponentType} from 'react';

export type Visitor = {name: string; phone: string};

export type SupportChatProps = {
  /** The tenant's account key at the chat provider. */
  accountKey: string;
  visitor: Visitor;
  /** Called if the chat can't be loaded. */
  onError: () => void;
};

/** Shows the support chat and fills its parent. */
export type SupportChatComponent = ComponentType<SupportChatProps>;

import type {SupportChatComponent} from '@/platform/supportChat/types';

/** Renders nothing: the web view is a native module. */
export const SupportChat: SupportChatComponent = () => null;

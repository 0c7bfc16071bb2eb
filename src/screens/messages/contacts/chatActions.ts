/*
 * Defines the actions for a conversation, with the translation keys and the icon that the dialog
 * shows for each.
 */
import type { IconName } from '@/components/iconName';

export type ChatActionType = 'remove' | 'block' | 'unblock';

/** The action for the conversation with a contact. */
export type ChatAction = { type: ChatActionType; id: string };

/**
 * `satisfies` rejects a missing action or an unknown icon, while `as const` keeps the literal
 * keys.
 */
export const actionTexts = {
  remove: { question: 'accept_remove_item', icon: 'trash', button: 'remove', success: 'user_removed' },
  block: { question: 'block_message', icon: 'lock_1', button: 'block', success: 'user_blocked' },
  unblock: { question: 'unblock_message', icon: 'lock_2', button: 'unblock', success: 'user_unblocked' },
} as const satisfies Record<ChatActionType, { icon: IconName } & Record<string, string>>;

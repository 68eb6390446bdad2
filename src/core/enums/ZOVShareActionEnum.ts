/** Share targets, as the system's share sheet reports them. */
export const ZOVShareActionEnum = {
  CLIPBOARD_ANDROID:
    'com.google.android.apps.docs/com.google.android.apps.docs.drive.clipboard.SendTextToClipboardActivity',
  CLIPBOARD_IOS: 'com.apple.UIKit.activity.CopyToPasteboard',
  MESSAGE_ANDROID:
    'com.google.android.apps.messaging/com.google.android.apps.messaging.ui.conversationlist.ShareIntentActivity',
  WHATSAPP: 'com.whatsapp/com.whatsapp.ContactPicker',
} as const;
/**
 * Union of the target identifiers, which depend on the platform: copying has one value for Android
 * and another for iOS, so a check for it must cover both.
 */
export type ZOVShareActionEnum = (typeof ZOVShareActionEnum)[keyof typeof ZOVShareActionEnum];

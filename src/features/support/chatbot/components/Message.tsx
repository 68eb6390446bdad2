/*
 * Chooses how a line of the chat is drawn from its type: the customer's text, the assistant's
 * message with its options, or an error notice. The assistant's text is rendered as HTML and the
 * customer's as plain text. `useAction` decides whether a message of the assistant can be pressed.
 * The ref for the screen reader's focus is handed down to the touchable of the assistant's message
 * or of the notice.
 */
import type { Ref } from 'react';
import { type HostInstance, Text, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { HtmlText } from '@/components/media/HtmlText';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { ZOVChatbotMessageTypeEnum } from '@/core/enums/ZOVChatbotMessageTypeEnum';
import { pushToFaq } from '@/core/navigation/fidelityStack';
import { pushToPublicFaq } from '@/core/navigation/loginStack';
import { normalizeTextEmojis } from '@/core/normalizeTextEmojis';
import { createStyles } from '@/theme/createStyles';

import type { ChatLine } from '../chatItems';
import { BotRow, CustomerRow } from './Bubble';
import { messageFont } from './messageFont';
import { Options } from './Options';
import { useAction } from './useAction';

const { ERROR, TEXT, USER } = ZOVChatbotMessageTypeEnum;

interface Props {
  readonly item: ChatLine;
  /** Receives the text of the selected option. */
  readonly onPress: (text: string) => void;
  /** Whether the chat is still loading. */
  readonly loading: boolean;
  /** Disables the options. */
  readonly disabled: boolean;
  /**
   * Selects between the screens for signed-in customers and those for guests, both for actions and
   * for the error notice.
   */
  readonly isLoggedFlow: boolean;
  /**
   * Has no effect on the customer's own lines, which never receive the focus.
   */
  readonly getRef?: Ref<HostInstance> | undefined;
}

/** Message of the chat with its options. */
export function Message({ item, onPress, loading, disabled, isLoggedFlow, getRef }: Props) {
  // The header shows its skeleton during this time, so older lines would only stand below it.
  if (loading) return null;
  switch (item.messageType) {
    case USER:
      return (
        <CustomerRow>
          <View style={[styles.bubble, styles.customerBubble]}>
            {/* Plain `Text`: the customer's message must not be treated as markup or a text key. */}
            <Text style={[styles.text, styles.customerText]}>{normalizeTextEmojis(item.message ?? '')}</Text>
          </View>
        </CustomerRow>
      );
    case TEXT:
      // The options stand below the bubble and not inside it, because the bubble can be a button
      // itself.
      return (
        <>
          <BotMessage item={item} isLoggedFlow={isLoggedFlow} getRef={getRef} />
          {item.options && <Options options={item.options} disabled={disabled} onPress={onPress} />}
        </>
      );
    case ERROR:
      // The notice has fixed texts; a message carried by the line isn't shown.
      return <ErrorNotice isLoggedFlow={isLoggedFlow} getRef={getRef} />;
    // A type without a case here, such as 'VIDEO', leaves its row empty instead of failing.
    default:
      return null;
  }
}

/**
 * A component of its own because it calls a hook, which `Message` couldn't do after its early
 * return.
 */
function BotMessage({ item, isLoggedFlow, getRef }: Pick<Props, 'item' | 'isLoggedFlow' | 'getRef'>) {
  const open = useAction(item.action, isLoggedFlow);
  const text = normalizeTextEmojis(item.message ?? '');
  // Without `open` the bubble is no button: it is disabled, has no role and shows no link. The
  // label already speaks for the whole bubble, so the link inside is not accessible by itself.
  return (
    <BotRow>
      <ZOVTouchable
        onPress={open}
        disabled={!open}
        accessibilityLabel={text}
        accessibilityRole={open ? 'button' : 'none'}
        activeOpacity={0.6}
        getRef={getRef}
        style={[styles.bubble, styles.botBubble]}
      >
        <HtmlText v4 html={text} style={styles.text} />
        {open && (
          <ZOVText
            v4
            semiBold
            underline
            accessible={false}
            textKey="chatbot:bot-message:action-link"
            style={styles.link}
          />
        )}
      </ZOVTouchable>
    </BotRow>
  );
}

/** Shown when the assistant doesn't answer. A press opens the frequent questions. */
const ErrorNotice = ({ isLoggedFlow, getRef }: Pick<Props, 'isLoggedFlow' | 'getRef'>) => (
  <BotRow>
    <ZOVTouchable
      onPress={isLoggedFlow ? pushToFaq : pushToPublicFaq}
      accessibilityLabel="chatbot:error-message:title"
      activeOpacity={0.6}
      getRef={getRef}
      style={[styles.bubble, styles.botBubble]}
    >
      <ZOVText v4 bold accessible={false} textKey="chatbot:error-message:title" style={styles.errorTitle} />
      <ZOVTextBlock
        v4
        texts={[
          { textKey: 'chatbot:error-message:text', style: styles.text },
          { textKey: 'chatbot:error-message:link', style: styles.link },
        ]}
      />
    </ZOVTouchable>
  </BotRow>
);

/**
 * The small corner radius of 4 sits on the side of the avatar. `flexShrink` makes long texts wrap
 * beside it instead of pushing it out of the row. `customerText` has to follow `text` in the style
 * list to override the brand's colour.
 */
const styles = createStyles({
  bubble: { flexShrink: 1, paddingVertical: 12, paddingHorizontal: 16, borderRadius: 15 },
  botBubble: {
    maxWidth: 420,
    borderTopLeftRadius: 4,
    backgroundColor: '$secondaryBackgroundColor',
    boxShadow: '0 1px 5px rgba(0, 2, 5, 0.08)',
  },
  customerBubble: { maxWidth: 420, borderTopRightRadius: 4, backgroundColor: '$primaryColorV2Colors' },
  text: { ...messageFont, fontSize: 14, lineHeight: 24 },
  customerText: { color: '$secondaryBackgroundColor' },
  link: { fontSize: 14, lineHeight: 24, color: '$primaryColorV2Colors', textDecorationLine: 'underline' },
  errorTitle: { fontSize: 14, lineHeight: 24, color: '$graphiteV2Colors' },
});

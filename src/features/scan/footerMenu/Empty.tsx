/*
 * Pairs a link with the dialog that guards it. Whether the dialog is visible lives in the cart
 * state as emptyDialog, so opening and closing it go through actions. Confirming and cancelling
 * share close, and only confirming goes on to dispatch empty.
 */
import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { empty, emptyDialogClose, emptyDialogOpen } from '@/features/scan/scanCart/actions';
import { selectScanCartState } from '@/features/scan/scanCart/selectors';
import { createStyles } from '@/theme/createStyles';

/** Link that empties the cart after a confirmation. */
export function Empty() {
  const dispatch = useAppDispatch();
  const { emptyDialog: isVisible } = useAppSelector(selectScanCartState);
  const close = () => dispatch(emptyDialogClose());
  return (
    <>
      <ZOVLink v4 text="cart:empty:dialog:title" onPress={() => dispatch(emptyDialogOpen())} style={styles.link} />
      <ZOVAlert
        isVisible={isVisible}
        title="cart:empty:dialog:title"
        text="scan:cart:empty"
        onConfirm={() => {
          // Closes the dialog explicitly, so that it doesn't depend on the empty action to reset
          // emptyDialog as well.
          close();
          dispatch(empty());
        }}
        onConfirmText="scan:cart:dialog:yes"
        onCancel={close}
        onCancelText="scan:cart:dialog:no"
      />
    </>
  );
}

const styles = createStyles({
  link: {
    padding: 12,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    textDecorationLine: 'underline',
    color: '$primaryColorV2Colors',
  },
});

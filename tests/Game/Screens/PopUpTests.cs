/*
 * Checks the masks that block touches, the dialogs and the wait circle, which share one mask and
 * must not take it from each other. The constructor builds both managers with two masks and a
 * circle, and the tests then open and close things and let time run, because closing takes effect
 * only after a delay. What matters is who still needs the mask or the circle: a dialog hides the
 * circle without ending the wait, and the mask goes when neither is left.
 */
namespace Vantoria.Game.Tests.Screens;

public sealed class PopUpTests : IDisposable
{
    readonly RulesRun world = new();
    readonly QorMaskManager masks;
    readonly QorPopUpManager popUps;

    public PopUpTests()
    {
        world.Text(2002066, "Loading");
        world.Text(2002067, "Asking");
        masks = world.Run.Make<QorMaskManager>(manager =>
        {
            // Just two masks exist, so a mask type beyond them has no object; opening one must do
            // nothing.
            manager.maskObjects = [Mask(manager.Object), Mask(manager.Object)];
            manager.maskAlphas = [0.5f, 0.5f];
            manager.maskFadeTimes = [0.2f];
        });
        popUps = world.Run.Make<QorPopUpManager>(manager =>
        {
            manager.WaitCircle = manager.Object.Child("Circle");
            manager.WaitCircleScale = manager.WaitCircle.With<ScaleTween>(t => t.Enabled = false);
            manager.NowLoading = manager.WaitCircle.Child("Line").With<Label>();
        });

        // Made switched off, so a mask counts as closed until it is opened.
        static SceneObject Mask(SceneObject o) => o.Child("Mask", mask =>
        {
            mask.With<Sprite>();
            mask.With<BoxCollider>();
            mask.With<ColorTween>(t => t.Enabled = false);
        }).Off();
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_mask_takes_the_touches_until_it_has_faded()
    {
        var mask = masks.getMaskObject(QorMaskManager.MaskType.PopUpMask)!;
        var (sprite, collider) = (mask.Get<Sprite>()!, mask.Get<BoxCollider>()!);
        // Blocks touches without darkening the screen: the collider is on while the sprite stays
        // off.
        masks.OpenMaskCollider(QorMaskManager.MaskType.PopUpMask);
        Assert.True(masks.CheckMaskVisible(QorMaskManager.MaskType.PopUpMask) && collider.Enabled && !sprite.Enabled);

        masks.OpenMask(QorMaskManager.MaskType.PopUpMask);
        // Longer than the fade of 0.2 seconds, so the mask has reached its full alpha of 0.5.
        world.Run.Seconds(0.25f);
        Assert.Equal((true, 0.5f), (sprite.Enabled, sprite.Alpha));
        masks.CloseMask(QorMaskManager.MaskType.PopUpMask, 0.5f);
        // The fade out lasts 0.5 seconds: at 0.4 touches are still held back, at 0.6 the mask is
        // gone.
        world.Run.Seconds(0.4f);
        Assert.True(collider.Enabled);
        world.Run.Seconds(0.2f);
        Assert.False(masks.CheckMaskVisible(QorMaskManager.MaskType.PopUpMask));

        masks.OpenMask(QorMaskManager.MaskType.HelpMask);
        // A fade of 0 closes at once, without any time having to run.
        masks.CloseMask(QorMaskManager.MaskType.HelpMask, 0);
        Assert.False(masks.CheckMaskVisible(QorMaskManager.MaskType.HelpMask));
        // There are no more of them.
        masks.OpenMask(QorMaskManager.MaskType.AllStopMask);
        Assert.False(masks.CheckMaskVisible(QorMaskManager.MaskType.AllStopMask));
    }

    [Fact]
    public void The_mask_stays_and_the_wait_circle_rests_until_the_last_dialog_is_answered()
    {
        // Only the OK dialog gets a template. Asking for OK_CANCEL therefore creates none, and no
        // mask may be left behind that nobody could close.
        popUps.DialogManager = world.Run.Make<QorDialogManager>(dialogs => dialogs.OK = Author.Template("OK", o => o.With<QorDialogOK>(dialog =>
            (dialog.Text, dialog.Title, dialog.OKButton) =
                (o.Child("Text").With<Label>(), o.Child("Title").With<Label>(), o.With<QorUIButtonSound>()))));
        popUps.CreateDialog(DialogType.OK_CANCEL, _ => { }, 1, null);
        Assert.False(masks.CheckMaskVisible(QorMaskManager.MaskType.PopUpMask));

        // The circle is already turning when the dialogs arrive, so it has to give way to them and
        // come back afterwards.
        popUps.DrawWaitCircle(true);
        world.Run.Seconds(1);
        world.Text(100000000, "Connection");
        var answered = "";
        popUps.CreateDialog(DialogType.OK, _ => answered += "behind", (int)ErrorCode.e_ServerBusy, null);
        popUps.CreateDialog(DialogType.OK, _ => answered += "front", (int)ErrorCode.e_SlotStopError, null);
        // A rule of the game is none of the connection's faults.
        Assert.Equal(["Connection", ""], popUps.DialogManager.DialogBaseList.Select(dialog => dialog.Title.Text));
        world.Run.Seconds(1);
        Assert.False(popUps.WaitCircle!.Active);
        // The list starts with the older dialog, so that one is tapped first. Still only "front"
        // is recorded, as a covered dialog doesn't answer.
        foreach (var dialog in popUps.DialogManager.DialogBaseList.Cast<QorDialogOK>())
            dialog.TapOK();
        Assert.Equal("front", answered);
        // Takes away one of two dialogs, so the mask has to stay for the other.
        popUps.RemoveDialog();
        world.Run.Seconds(1);
        Assert.True(masks.CheckMaskVisible(QorMaskManager.MaskType.PopUpMask) && popUps.CheckDrawPopUp());
        popUps.RemoveDialog();
        world.Run.Seconds(1);
        // Nobody has ended the wait from before the dialogs, so the circle returns with the last
        // of them gone.
        Assert.True(popUps.WaitCircle.Active);
        popUps.DrawWaitCircle(false);
        world.Run.Seconds(1);
        Assert.False(masks.CheckMaskVisible(QorMaskManager.MaskType.PopUpMask) || popUps.CheckDrawPopUp());
    }

    [Fact]
    public void The_wait_circle_stays_as_long_as_somebody_waits()
    {
        // Switching off takes effect late: after 0.4 seconds the circle is still there, after 0.6
        // it isn't. A wait that follows shortly can thus carry on without flicker.
        popUps.DrawWaitCircle(true);
        popUps.DrawWaitCircle(false);
        world.Run.Seconds(0.4f);
        Assert.True(popUps.WaitCircle!.Active);
        world.Run.Seconds(0.2f);
        Assert.False(popUps.WaitCircle.Active);

        popUps.DrawCircleOnTips(true);
        Assert.Equal((true, "Loading"), (popUps.WaitCircle.Active, popUps.NowLoading!.Text));
        popUps.DrawPatchCount(3, 10);
        Assert.Equal("Loading 3", popUps.NowLoading.Text);
        // The text of the network goes before that of loading. The count that arrives meanwhile is
        // kept but not shown, and appears when the network is done, limited to the total: 12 of 10
        // reads "Loading 10".
        popUps.DrawNetWorkCircle(true);
        popUps.DrawPatchCount(12, 10);
        Assert.Equal("Asking", popUps.NowLoading.Text);
        popUps.DrawNetWorkCircle(false);
        Assert.Equal("Loading 10", popUps.NowLoading.Text);

        // A screen that began to wait under the cover keeps the circle.
        popUps.DrawWaitCircle(true);
        // Ends the wait of the tips only; the one begun just before still holds the circle.
        popUps.DrawCircleOnTips(false);
        world.Run.Seconds(1);
        Assert.True(popUps.WaitCircle.Active);
        popUps.DrawWaitCircle(false);
        world.Run.Seconds(1);
        Assert.False(popUps.WaitCircle.Active || masks.CheckMaskVisible(QorMaskManager.MaskType.PopUpMask));
    }
}

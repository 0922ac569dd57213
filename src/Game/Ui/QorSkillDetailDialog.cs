/*
 * Opens a dialog over a mask, fills it with a thing's skill or with given words, and tells the
 * parent when it has closed. The opening methods store parent and function name and set the
 * content before Open starts mask and slide, because UpdatePopUp settles which of the two layouts
 * PlayPopUp moves. A tap leads to Close, which takes mask and layout away again and lets
 * TellParent send the message after the closing time.
 */
using System.Collections;

namespace Vantoria.Game.Ui;

/// <summary>Explains the skill of a thing: in words, or for a dress of the highest rarity with its two levels and rewards.</summary>
public partial class QorSkillDetailDialog : Component
{
    const float OpenTime = 0.3f, CloseTime = 0.31f, MaskAlpha = 0.75f;

    public SceneObject OKButton;
    public PositionTween pTween;

    /// <summary>The layout for dresses of the highest rarity.</summary>
    public PositionTween? pTween2;

    /// <summary>
    /// Needs at least one entry, since Open and Close use the first.
    /// </summary>
    public QorMaskAnimation[] ma = [];
    public Label Title, Text;
    public ButtonMessage MaskButtonMessage;
    public QorUIButtonSound UIButtonSound;

    /// <summary>Atlas with the icon of an empty place.</summary>
    public Atlas? iconAtlas;

    public Sprite? itemIconSprite1, itemIconSprite2, itemIconSprite3, itemIconSprite4;
    public Label? SkillTitle, SkillLv1Text, SkillLv2Text, ConditionLv1Text, ConditionLv2Text, LeaderText;

    SceneObject? Parent;
    string FunctionName = "";
    int itemID;

    /// <summary>-1: no level in particular.</summary>
    int level = -1;
    QorPrincessDressSkillData pdsd = new();
    bool isHoshi10Dress;

    public void OpenSkillDetailPopUp(int itemId, SceneObject? parent, string function) => OpenSkillDetailPopUp(itemId, parent, function, -1);

    /// <param name="function">The parent hears it when the dialog has closed, and takes it away.</param>
    public void OpenSkillDetailPopUp(int itemId, SceneObject? parent, string function, int level)
    {
        (Parent, FunctionName, itemID, this.level) = (parent, function, itemId, level);
        UpdatePopUp();
        Open();
    }

    public void OpenSkillDetailPopUpText(string title, string text, SceneObject? parent, string function)
    {
        (Parent, FunctionName) = (parent, function);
        (Title.Text, Text.Text) = (title, text);
        Open();
    }

    public void UpdatePopUp()
    {
        pdsd = new(itemID);
        if (!pdsd.IsRare10Dress)
        {
            (Title.Text, Text.Text) = ThingFacts.InWords(itemID, level);
            return;
        }
        if (itemID <= 0 || pTween2 == null)
            return;

        // Makes PlayPopUp slide the second layout in place of pTween, so it has to be set before
        // Open.
        isHoshi10Dress = true;
        Write(SkillTitle, pdsd.EffectTitleText);
        Write(SkillLv1Text, pdsd.EffectText1);
        Write(SkillLv2Text, pdsd.EffectText2);
        Write(ConditionLv1Text, pdsd.ConditionText1);
        Write(ConditionLv2Text, pdsd.ConditionText2);
        // This is a finished text, while the lines above pass ids that Write looks up.
        LeaderText.Alive()?.Text = ThingFacts.LeaderInWords(itemID, level);
        ShowReward(itemIconSprite1, pdsd.DropItemId1, pdsd.DropItemNum1);
        ShowReward(itemIconSprite2, pdsd.DropItemId2, pdsd.DropItemNum2);
        ShowReward(itemIconSprite3, pdsd.DropItemId3, pdsd.DropItemNum3);
        ShowReward(itemIconSprite4, pdsd.DropItemId4, pdsd.DropItemNum4);
    }

    void PlayPopUp(bool isDisp) => (isHoshi10Dress && pTween2 != null ? pTween2 : pTween).Play(isDisp);

    public void TapOK() => Close();

    public void TapBaseMask()
    {
        // A tap on the mask counts for nothing while the dialog slides, whereas TapOK closes at
        // any time.
        if (TweenMoveCheck())
            Close();
    }

    /// <summary>Whether no slide animation runs.</summary>
    public bool TweenMoveCheck() => !pTween.Enabled && (pTween2 == null || !pTween2.Enabled);

    bool ApplySpliteNoItem(Sprite? sprite)
    {
        if (sprite == null)
            return false;
        // Goes with the name set below, which belongs to this atlas; without one the sprite keeps
        // the atlas it has.
        if (iconAtlas != null)
            sprite.Atlas = iconAtlas;
        sprite.SpriteName = "fr_npc_cannotequip";
        return true;
    }

    protected override void CreationStep()
    {
        // TweenMoveCheck takes an enabled tween for a running one, so both start switched off.
        pTween.Enabled = false;
        pTween2.Alive()?.Enabled = false;
    }

    static void Write(Label? label, int text) => label.Alive()?.Text = Tables.GetText(text);

    void ShowReward(Sprite? place, int item, int count)
    {
        // Item and count both have to be at least 1: item 5 with count 0 shows the empty place.
        // The count itself is not drawn.
        if (place != null && item >= 1 && count >= 1)
            QorIconManager2.Instance.ApplyIcon(place, item);
        else
            ApplySpliteNoItem(place);
    }

    void Open()
    {
        QorMaskManager.Instance.OpenMask(ma[0], OpenTime, MaskAlpha);
        PlayPopUp(true);
    }

    void Close()
    {
        QorMaskManager.Instance.CloseMask(ma[0], CloseTime);
        PlayPopUp(false);
        // A second tap during the wait starts it anew, so that the parent gets one message: taps
        // at 0 and 0.1 seconds send it at 0.41.
        StopRoutine(nameof(TellParent));
        StartRoutine(nameof(TellParent));
    }

    IEnumerator TellParent()
    {
        yield return Wait.Seconds(CloseTime);
        // The parent can disappear during the wait, and an empty name means that no message is
        // wanted.
        if (Parent.Alive() != null && FunctionName != "")
            Parent!.Send(FunctionName);
    }
}

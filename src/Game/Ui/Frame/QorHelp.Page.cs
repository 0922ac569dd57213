/*
 * Draws page NowIndex of the help entry DataID and fits it to the way the screen is held.
 * UpdateHelp fills in the page from the table, and UpdateCursor follows it to set the arrows and
 * the closing button. Portraits and pictures are only picked up here, so Preload must have loaded
 * them before. ShowPicture and WaitTap govern TapOK, without which taps are ignored.
 * ChangeScreenRotation reads GUIType, which must be set first.
 */
using System.Collections;

namespace Vantoria.Game.Ui.Frame;

// Content and layout of a page.
public partial class QorHelp
{
    const int TitleText = 4000208;

    public void ChangeScreenRotation()
    {
        // Hidden parts would not hear of it.
        var hidden = !HelpImage.ActiveSelf;
        if (hidden)
            HelpImage.SetActive(true);
        foreach (var part in GetAllBelow<QorScreenRotationStretch>(inactive: true))
            part.ChangeScreenRotationStretch();
        if (hidden)
            HelpImage.SetActive(false);
        UpdateArrowTween();
        CheckType();
        ShowText();
    }

    void UpdateHelp()
    {
        if (!Tables.ContainsId(HelpList, DataID))
        {
            QorPopUpManager.Instance.CloseHelp();
            return;
        }
        ShowText();
        TitleLabel.Text = Tables.GetText(TitleText);
        PageNum.Text = MaxIndex > 1 ? $"{NowIndex}/{MaxIndex}" : "";
        ShowSpeaker();
        ShowPicture();
    }

    /// <summary>
    /// Columns count pages from 1, as NowIndex does: the text of page 2 is in "text_2".
    /// </summary>
    static string Column(string name, int page) => $"{name}_{page}";

    /// <summary>
    /// An empty cell counts as NoImage, so Preload loads nothing for it and ShowPicture hides the
    /// picture.
    /// </summary>
    string ImageOf(int page) => Tables.GetStringFromLabel(HelpList, DataID, Column("image", page)) is { Length: > 0 } image ? image : NoImage;

    void ShowText()
    {
        var id = Tables.GetIntFromLabel(HelpList, DataID, Column("text", NowIndex));
        Text.Text = Rules.UpdateIndentionText(Tables.GetHelpText(id), H_MAX, V_MAX);
    }

    void ShowSpeaker()
    {
        var speaker = Tables.GetIntFromLabel(HelpList, DataID, Column("icon", NowIndex));
        // A number outside the list of icons, such as -1, means a page without a portrait.
        CharaIcon.Enabled = speaker >= 0 && speaker < CharaIconImage.Length;
        if (!CharaIcon.Enabled)
            return;
        if (Patches.GetAssetBundleObject(Object, Portraits) is Atlas atlas)
            CharaIcon.Atlas = atlas;
        CharaIcon.SpriteName = CharaIconImage[speaker];
    }

    void ShowPicture()
    {
        var image = ImageOf(NowIndex);
        // A wait left over from the previous page would otherwise allow taps too early on this
        // one.
        StopRoutine(nameof(WaitTap));
        HelpImage.SetActive(image != NoImage);
        TapOK = image == NoImage;
        if (TapOK)
            return;
        if (Patches.GetAssetBundleObject(Object, image) is Texture picture)
            ImageMaterial.Material!.MainTexture = picture;
        ImageObject.SetActive(true);
        StartRoutine(nameof(WaitTap));
    }

    IEnumerator WaitTap()
    {
        yield return Wait.Seconds(PictureTime);
        TapOK = true;
    }

    void UpdateCursor()
    {
        // Of three pages, the first shows only the arrow forwards, the last only the arrow back
        // and the button; a single page has no arrows.
        ShowArrow(Previous, NowIndex > 1);
        ShowArrow(Next, !IsLast);
        doneButton.Alive()?.SetActive(IsLast);
        // Without a way back, and without a number of the page, it stands in the middle.
        if (doneButton.Alive()?.Transform is { } done)
            done.LocalPosition = done.LocalPosition with { X = MaxIndex > 1 ? DoneX : 0 };
    }

    void ShowArrow(int arrow, bool shown)
    {
        ArrowImage[arrow].Enabled = shown;
        ArrowTween[arrow].Enabled = shown;
        if (shown)
            ArrowTween[arrow].Restart();
    }

    /// <summary>The arrows sway about their places.</summary>
    void UpdateArrowTween()
    {
        const float sway = 10;
        // In landscape the arrow forwards moves between 409 and 429, around 419.
        Sway(ArrowTween[Next], ArrowR_X[GUIType]);
        Sway(ArrowTween[Previous], ArrowR_Y[GUIType]);

        static void Sway(PositionTween tween, float x)
        {
            var place = tween.Transform.LocalPosition;
            (tween.From, tween.To) = (place with { X = x - sway }, place with { X = x + sway });
        }
    }

    /// <summary>Distinguishes help, which has a title, from other texts. One with several pages can be closed at any time.</summary>
    void CheckType()
    {
        var isHelp = Tables.GetIntFromLabel(HelpList, DataID, "type") == 1;
        BackCollider.Enabled = BackImage.Enabled = BackLabel.Enabled = isHelp || MaxIndex > 1;
        Title.SetActive(isHelp);
        TextObject.At(isHelp ? 0 : TutorialTextPos[GUIType], 0);
        (TextArea[0].Enabled, TextArea[1].Enabled) = (isHelp, !isHelp);
    }
}

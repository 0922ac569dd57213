using System.Collections;
using LIST_TYPE = Vantoria.Game.Ui.Icons.QorCharacteristicInfo.LIST_TYPE;

namespace Vantoria.Game.Ui.Icons;

/// <summary>The name of a trait with a coloured line; touched it explains itself in a bubble, which goes with the finger.</summary>
public partial class QorCharacteristicIcon : Component
{
    const float NameSize = 15, NameWidth = 110, SmallestName = 13;

    /// <summary>Seconds in which a tap is over, and for which its bubble stays: nobody could read it otherwise.</summary>
    const float TapTime = .3f, ReadingTime = 2.5f;

    /// <summary>Text instead of the name while the trait is locked.</summary>
    const int LockedText = 2008565;

    public Template CharacteristicInfoTextPrefab;
    public QorCasinoButtonHoldPress ButtonHoldPress;
    public Label Text;
    public Sprite BG, Line;

    /// <summary>Back of a locked trait.</summary>
    public Sprite BG_Plus;

    /// <summary>Seconds that the finger must rest.</summary>
    public float KeepPressTime = 0.01f;

    public int InfoTextZPos = -800;

    /// <summary>Greatest movement of the finger that still counts as a tap, in pixels.</summary>
    public float tapApprovalDistance;

    /// <summary>By <see cref="LINE_COLOR"/>.</summary>
    public string[] LineColorSprite = ["", "line_purple", "line_yellow", "line_blue", "line_green", "line_red"];

    /// <summary>Whose bubble was opened last.</summary>
    static QorCharacteristicIcon? explained;

    SceneObject? CharacteristicInfoText;
    QorCharacteristicInfoText? CharacteristicInfoTextScr;

    /// <summary>A finger is down; the bubble is shown; the bubble is closing.</summary>
    bool isFirstTap, DrawInfoText, WaitReleaseInfoText;

    LIST_TYPE ListType;
    float beforeTime, KeepPressCount;
    int infoTextID;
    Vector2 pressPosition;
    bool isPlusOpen;

    /// <summary>In the world.</summary>
    internal Vector3 LowerRight => Transform.ToWorld(new Vector3(1, -1, 0) * ButtonHoldPress.boxColider.Size / 2);

    /// <summary>Copies beyond the first that open the trait.</summary>
    int releasePlus;

    public enum LINE_COLOR
    {
        PURPLE = 1,
        YELLOW = 2,
        BLUE = 3,
        GREEN = 4,
        RED = 5,

        /// <summary>No coloured line.</summary>
        CLEAR = 6,
    }

    public void SetCharacteristicIcon(int aid, LIST_TYPE type)
    {
        const string details = "characteristic_details_datas";
        ListType = type;
        Write(Tables.GetText(Tables.GetIntFromLabel(details, aid, "name_text")));
        infoTextID = Tables.GetIntFromLabel(details, aid, "info_text");

        var color = Tables.GetIntFromLabel(details, aid, "type");
        Line.Enabled = color >= 0 && color < LineColorSprite.Length;
        if (Line.Enabled)
            Line.SpriteName = LineColorSprite[color];
        ShowBack(plus: false);
        isPlusOpen = true;
    }

    /// <summary>A trait that opens with further copies of the member.</summary>
    public void SetCharacteristicPlusIcon(int aid, LIST_TYPE type, int plusNow, int plus)
    {
        SetCharacteristicIcon(aid, type);
        (releasePlus, isPlusOpen) = (plus, plusNow >= plus);
        if (isPlusOpen)
            return;
        Write(Tables.GetText(LockedText).Put("%s", plus.ToString()));
        Line.Enabled = false;
        ShowBack(plus: true);
    }

    public void SetboxColiderState(bool state) => ButtonHoldPress.SetboxColiderState(state);

    /// <summary>Comes again and again as long as the finger is down.</summary>
    public void PressCharacteristicIcon()
    {
        if (DrawInfoText || WaitReleaseInfoText)
            return;
        if (!isFirstTap)
        {
            (isFirstTap, KeepPressCount, beforeTime, pressPosition) = (true, 0, Time.RealNow, Input.Pointer);
            return;
        }
        if (KeepPressTime <= 0)
            return;

        KeepPressCount += Time.RealNow - beforeTime;
        beforeTime = Time.RealNow;
        if (KeepPressCount < KeepPressTime || Vector2.Distance(Input.Pointer, pressPosition) >= tapApprovalDistance)
            return;
        DrawInfoText = true;
        StartCharacteristicInfoTextUpdate();
    }

    public void ReleaseCharacteristicIcon()
    {
        isFirstTap = DrawInfoText = false;
        if (CharacteristicInfoTextScr.Alive() == null || WaitReleaseInfoText)
            return;
        WaitReleaseInfoText = true;
        StartRoutine(nameof(WaitReleaseCharacteristicInfoText));
    }

    public void StartCharacteristicInfoTextUpdate()
    {
        if (explained.Alive() is { } other && other != this)
            other.FoecrDeleateCharacteristicInfoText();
        explained = this;
        CharacteristicInfoText = Instantiate(CharacteristicInfoTextPrefab, Transform);
        CharacteristicInfoText.Transform.LocalScale = Vector3.One;
        var aside = ListType == LIST_TYPE.TwoRows ? Aside() : 0;
        CharacteristicInfoText.At(aside, 40, InfoTextZPos);
        CharacteristicInfoTextScr = CharacteristicInfoText.Get<QorCharacteristicInfoText>();
        if (CharacteristicInfoTextScr == null)
        {
            Destroy(CharacteristicInfoText);
            return;
        }
        CharacteristicInfoTextScr.SetArrowPos(-aside);
        Explain(fold: false);
    }

    /// <summary>Takes the bubble away at once, for an icon that goes back to its pool.</summary>
    public void FoecrDeleateCharacteristicInfoText()
    {
        isFirstTap = DrawInfoText = WaitReleaseInfoText = false;
        if (CharacteristicInfoText.Alive() == null)
            return;
        StopRoutine(nameof(WaitReleaseCharacteristicInfoText));
        CharacteristicInfoTextScr!.StopBubbleTweens();
        Destroy(CharacteristicInfoText!);
        (CharacteristicInfoText, CharacteristicInfoTextScr) = (null, null);
    }

    void Write(string words)
    {
        Text.Text = words;
        Rules.AdjustmentTextFontSize(Text, NameSize, NameWidth, SmallestName);
    }

    void ShowBack(bool plus) => (BG.Enabled, BG_Plus.Enabled) = (!plus, plus);

    void Explain(bool fold)
    {
        if (isPlusOpen)
            CharacteristicInfoTextScr!.StartCharacteristicInfoTextUpdate(infoTextID, fold);
        else
            CharacteristicInfoTextScr!.StartCharacteristicPlusInfoTextUpdate(releasePlus, fold);
    }

    IEnumerator WaitReleaseCharacteristicInfoText()
    {
        if (KeepPressCount < TapTime)
            yield return Wait.Seconds(ReadingTime);
        Explain(fold: true);
        yield return Wait.Seconds(CharacteristicInfoTextScr!.AET + 0.01f);
        FoecrDeleateCharacteristicInfoText();
    }

    /// <summary>The bubble is wider than the icon: it lies more towards the middle of the screen, where there is room.</summary>
    float Aside()
    {
        const float most = 80;
        return UiRoot.Of(Transform) is { } root ? Math.Clamp(-root.Transform.ToLocal(Transform.Position).X, -most, most) : 0;
    }
}

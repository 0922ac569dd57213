/*
 * Keeps the counts of kicks, crowns and damage, and shows kicks or crowns on one shared number,
 * labelNumberGUI. The Add and Set methods store a count in any case but write the number only
 * while its page is up; adjustLabel writes it from the stored count when the page turns. TurnTo
 * chooses a page on request, and TurnPage flips it together with the icon pages. Damage has a
 * counter of its own, which is written only while isDamageTrialStage is set.
 */
namespace Vantoria.Game.Battle.Hud;

// One counter that tells in turns how many kicks there were and how many crowns were found; and the damage of a trial.
public partial class QorBattleStageGUI
{
    const int KickPage = 0, CrownPage = 1;

    /// <summary>How far each further digit of the count pushes the number after the slash, in parts of the letters' size.</summary>
    const float CountStep = 23 / 32f;

    /// <summary>Largest scale of the number while it counts.</summary>
    const float Pulse = 1.3f;

    public Transform? kickTransform, crownTransform;

    /// <summary>Node of the damage counter; only a damage trial shows it.</summary>
    public Transform? damageTransform;

    public QorNumberAnimationGUI? labelNumberGUI, labelNumberDamageGUI;
    public ScaleTween? labelNumberGUITweenScale;
    public Vector3 defLabelNowPos = new(93.5f, -2.5f, 0), defLabelNowScale = new(32, 32, 1);
    public Vector3 tiaraLabelNowPos = new(98, -2.5f, 0), tiaraLabelNowScale = new(30, 30, 1);
    public Label? labelKick, labelMax;
    public Vector3 defLabelMaxPos = new(107, -2.5f, 0), defLabelMaxScale = new(32, 32, 1);
    public Vector3 tiaraLabelMaxPos = new(130, -2.5f, 0), tiaraLabelMaxScale = new(30, 30, 1);
    public Transform? lableMaxTransform;
    public Sprite? crownSprite, tiaraSprite, multiplySprite;
    public Vector3 defMultiplySpritePos = new(62, 0, 0), defLabelKickPos = new(110.1389f, -2.499985f, 0);

    internal int nowKickCount;

    int nowCrownCount;

    /// <summary>The number after the slash.</summary>
    int maxCrownCount = 12;

    long nowDamageCount;
    [Passing]
    int nowIconPageKickCrown;
    bool isDamageTrialStage;

    /// <summary>
    /// With a maxCrownCount of 0 the crown page shows the kicks as well, since there is no number
    /// to put after the slash.
    /// </summary>
    bool ShowsCrowns => nowIconPageKickCrown == CrownPage && maxCrownCount != 0;

    public void AddKickCount()
    {
        nowKickCount++;
        if (!ShowsCrowns)
            labelNumberGUI.Alive()?.SetNumberAnime1(nowKickCount, true);
    }

    public void SetKickCount(int count)
    {
        nowKickCount = count;
        if (!ShowsCrowns)
            labelNumberGUI.Alive()?.SetNumber(count, true);
    }

    public void AddCrownCount()
    {
        nowCrownCount++;
        if (ShowsCrowns)
            labelNumberGUI.Alive()?.SetNumberAnime1(nowCrownCount, true);
    }

    public void SetCrownCount(int count)
    {
        nowCrownCount = count;
        if (ShowsCrowns)
            labelNumberGUI.Alive()?.SetNumber(count, true);
    }

    public void AddDamageCount(long damage)
    {
        nowDamageCount += damage;
        if (isDamageTrialStage)
            labelNumberDamageGUI.Alive()?.SetNumberAnime1(nowDamageCount, true);
    }

    public void SetDamageCount(long damage)
    {
        nowDamageCount = damage;
        if (isDamageTrialStage)
            labelNumberDamageGUI.Alive()?.SetNumber(damage, true);
    }

    public void DispKikCount() => TurnTo(KickPage);

    public void DispCrownCount() => TurnTo(CrownPage);

    /// <summary>
    /// Damage has no page of its own: passing the present one keeps kicks or crowns up and only
    /// takes the icons back to their first page.
    /// </summary>
    public void DispDamageCount() => TurnTo(nowIconPageKickCrown);

    /// <summary>
    /// The choice is read from the sprite's own Active, which setTiara sets. Turning the page
    /// leaves it alone, because adjustLabel moves crownTransform off screen instead of switching it
    /// off.
    /// </summary>
    bool isTiara() => tiaraSprite.Alive() is { Object.Active: true };

    static void Place(Transform? part, Vector3 at) => part.Alive()?.LocalPosition = at;

    static void Place(Component? part, Vector3 at, Vector3 scale)
    {
        if (part != null)
            (part.Transform.LocalPosition, part.Transform.LocalScale) = (at, scale);
    }

    void TurnTo(int page)
    {
        // Asked for each kick and each damage: the icons stay as they are while the page does.
        var isNew = page != nowIconPageKickCrown || nowIconPage != 0;
        (nowIconPage, nextSwitchTime, nowIconPageKickCrown) = (0, 0, page);
        if (!isNew)
            return;
        adjustBoxPosition();
        adjustLabel();
        // Makes the pages by which UpdateDropItemList then places the icons, so the two can't
        // change places.
        CalculateBoxPosition();
        UpdateDropItemList();
    }

    /// <summary>
    /// Switches the sprites only; the labels take the matching places and scales at the next
    /// adjustLabel.
    /// </summary>
    void setTiara(bool tiara)
    {
        crownSprite.Alive()?.Object.SetActive(!tiara);
        tiaraSprite.Alive()?.Object.SetActive(tiara);
    }

    void adjustLabel()
    {
        // A tiara counts only while crowns are shown; kicks use the def places and scales
        // whichever sprite is active.
        var (crowns, tiara) = (ShowsCrowns, ShowsCrowns && isTiara());
        Place(labelKick.Alive()?.Transform, defLabelKickPos);
        Place(multiplySprite.Alive()?.Transform, defMultiplySpritePos);
        labelKick.Alive()?.Object.SetActive(!crowns);
        labelMax.Alive()?.Object.SetActive(crowns);
        Place(kickTransform, crowns ? offScreen : Vector3.Zero);
        Place(crownTransform, crowns ? Vector3.Zero : offScreen);
        Place(labelNumberGUI, tiara ? tiaraLabelNowPos : defLabelNowPos, tiara ? tiaraLabelNowScale : defLabelNowScale);
        labelNumberGUI.Alive()?.SetbasePos(tiara ? tiaraLabelNowPos : defLabelNowPos);
        Place(labelMax, tiara ? tiaraLabelMaxPos : defLabelMaxPos, tiara ? tiaraLabelMaxScale : defLabelMaxScale);
        if (crowns)
            labelMax.Alive()?.Text = $"/{maxCrownCount}";
        if (labelNumberGUITweenScale != null)
        {
            labelNumberGUITweenScale.From = tiara ? tiaraLabelNowScale : defLabelNowScale;
            // With the default scales 32 grows to 41.6, and the tiara's 30 to 39.
            labelNumberGUITweenScale.To = labelNumberGUITweenScale.From * Pulse;
        }
        if (isDamageTrialStage)
            labelNumberDamageGUI.Alive()?.SetNumber(nowDamageCount, true);
        // Has to come before adjustMaxLabel, which reads the displayed number to place the label
        // after it.
        labelNumberGUI.Alive()?.SetNumber(crowns ? nowCrownCount : nowKickCount, true);
        adjustMaxLabel();
    }

    void adjustMaxLabel()
    {
        if (lableMaxTransform == null)
            return;
        // With a scale of 32, a number of 7 leaves the label at x = 0, 12 moves it by 1 * 23 / 32
        // * 32 = 23, and 100 by 46; still longer numbers move it no further.
        var further = (labelNumberGUI.Alive()?.GetDispNumber() ?? 0) switch { < 10 => 0, < 100 => 1, _ => 2 };
        lableMaxTransform.LocalPosition = lableMaxTransform.LocalPosition with { X = further * CountStep * defLabelNowScale.X };
    }
}

namespace Vantoria.Game.Screens.StageMap;

/// <summary>Signs over an isle: a kite for each kind of bonus there, and buttons to its achievements and drops.</summary>
public class QorWorldMapEventBuffIconBase : Component
{
    public SceneObject[] Kites = [];
    public Sprite[] Pictures = [];

    /// <summary>Carries the kites.</summary>
    public QorScreenRotationStretch Line;

    /// <summary>Distance between two kites.</summary>
    public float Pitch;

    public QorAchievementWithStageButton AchievementWithStageButton;
    public QorDropItemListWithStageButton DropItemListWithStageButton;

    /// <summary>Pulled down with a kite.</summary>
    public Template EventBuffExplanationPrafab;

    /// <summary>The bonus whose explanation is open; -1 for none.</summary>
    internal int BuffIconType = -1;

    internal QorStageSelectManager sManager;

    int place;
    List<WorldMapEventBuffLargeCategory> bonuses = [];
    float pressedAt = -1;

    internal void Show(QorStageSelectManager map, int place, List<WorldMapEventBuffLargeCategory> bonuses, bool hasFeats, bool hasDrops)
    {
        (sManager, this.place) = (map, place);
        // Strong foes come last.
        this.bonuses = [.. bonuses.Order().OrderBy(bonus => bonus == WorldMapEventBuffLargeCategory.EX_Battle)];
        // However many there are, they stand over the same place. Upright the last one does: beside it is the way to the planets.
        var shown = Math.Min(bonuses.Count, Kites.Length);
        Line.positionH.X = (Kites.Length - shown) * Pitch / 2;
        Line.positionV.X = Line.positionH.X - (shown - 1) * Pitch / 2;
        Line.ChangeScreenRotationStretch();
        for (var i = 0; i < Kites.Length; i++)
        {
            Kites[i].SetActive(i < bonuses.Count);
            if (i < bonuses.Count)
                Pictures[i].SpriteName = StageRow.KiteOf(this.bonuses[i]);
        }
        AchievementWithStageButton.Object.SetActive(hasFeats);
        AchievementWithStageButton.SetData(this, place);
        DropItemListWithStageButton.Object.SetActive(hasDrops);
        DropItemListWithStageButton.SetData(this, place);
    }

    /// <summary>A press on a kite may drag the map.</summary>
    public void PressScreen()
    {
        pressedAt = Time.SteadyNow;
        sManager.StageIconBaseMoveManager.PressScreen();
    }

    public void TapKite(SceneObject kite)
    {
        QorStageIcon.Release(sManager, kite, pressedAt, 0.5f, Explain);
        pressedAt = -1;
    }

    public void TapDropItemListWithStageButton(float x, float y, float z, int stage)
    {
        if (!IsFree())
            return;
        (sManager.DropItemWithStageButtonPos, sManager.DorpItemWithStageID) = (new(x, y, z), stage);
        sManager.sController.ChangeStagePhase(STAGE_PHASE.DROP_ITEM_WITH_STAGE, STAGE_PHASE.DROP_ITEM_WITH_STAGE);
    }

    public void TapAchievementWithStageButton(float x, float y, float z, int stage)
    {
        if (!IsFree())
            return;
        (sManager.AchievementWithStageButtonPos, sManager.AchievementWithStageID) = (new(x, y, z), stage);
        if (sManager.AchievementWithStageList.Alive() is { } list)
            list.isSubjugationSTage = list.isRankList = false;
        sManager.sController.ChangeStagePhase(STAGE_PHASE.ACHIEVEMENT_WITH_STAGE, STAGE_PHASE.ACHIEVEMENT_WITH_STAGE);
    }

    /// <summary>Only the isle in the middle of the screen reacts.</summary>
    bool IsFree()
    {
        if (!sManager.sMiscellaneous.CheckActiveStage(place) || sManager.sMenuController.CheckWaitTap())
            return false;
        sManager.sMenuController.SetWaitTapBackKey();
        QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.Yes, 1, 1);
        return true;
    }

    /// <summary>The next touch on the map takes the note away, a tap on the same kite too.</summary>
    void Explain(SceneObject kite)
    {
        var place = Array.IndexOf(Kites, kite);
        if (place < 0 || !sManager.sMiscellaneous.CheckActiveStage(this.place))
            return;
        var bonus = (int)bonuses[place];
        if (bonus == BuffIconType)
        {
            BuffIconType = -1;
            return;
        }
        sManager.StageIconBaseMoveManager.StopWaitDisableEventBuffExplanation();
        Destroy(sManager.EventBuffExplanationObject);
        sManager.EventBuffExplanationObject = Instantiate(EventBuffExplanationPrafab, kite.Transform);
        var note = sManager.EventBuffExplanationScr = sManager.EventBuffExplanationObject!.Get<QorEventBuffExplanation>()!;
        note.Parent = this;
        note.SetExplanation(bonuses[place], this.place);
        QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.Yes, 1, 1);
        BuffIconType = bonus;
    }
}

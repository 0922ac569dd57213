namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>One stage on a planet's land.</summary>
public class QorFrontierStageIcon : QorStageIcon
{
    const int FirstComesText = 2002493;

    public FrontierBattleType Kind;

    /// <summary>On the bonus stage: how long it stays open.</summary>
    public Label? TimeLeft;

    /// <summary>Lives in the bonus stage.</summary>
    public ChamberSleeper? Sleeper;

    /// <summary>Scraps fly when it opens.</summary>
    public ParticleSystem Burst;

    /// <summary>The bonus stage is always there, and only sometimes open.</summary>
    bool IsReached => User.GetStageClearData(StageID) is { OpenRank: > 0 };

    /// <summary>The boss opens with the first of these that is won.</summary>
    internal static IEnumerable<int> WaysTo(int boss) => Enumerable.Range(1, 3)
        .Select(i => Tables.GetIntFromLabel("boss_stage_datas", boss, "stage_id_" + i)).Where(stage => stage > 0);

    internal void Draw() => Draw(IsReached && (Kind != FrontierBattleType.Bonus
        || Run.PlanetBonuses.ChamberOf(StageID) is { CanBeEntered: true }));

    /// <param name="isOpen">A closed stage also reacts to taps: it shows its condition.</param>
    internal void Draw(bool isOpen)
    {
        OpenStage = isOpen;
        UpdateImageState(isOpen);
        bCollider.Enabled = true;
        TimeLeft.Alive()?.Enabled = isOpen;
    }

    internal void Open()
    {
        Draw(isOpen: true);
        ImageBaseScale.Play();
        Burst.Play();
        QorSoundManager2.Instance.PlayAssetSe("P_SE01_008", 1, 2);
    }

    public void TapFrontierStageIcon()
    {
        if (sManager is not QorStageSelectManager { StagePhase: STAGE_PHASE.SELECT_STAGE } map)
            return;
        QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.Yes, 1, 1);
        if (IsReached)
            map.sBattle.TapFrontierStageButton(StageID);
        else
            map.FrontierStageCloseNotifyPopup.Alive()?.Tell(
                $"{Tables.GetText(FirstComesText)}\n{string.Join('\n', WaysTo(StageID).Select(stage => Rules.StageName(stage)))}");
    }
}

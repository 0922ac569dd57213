namespace Vantoria.Game.Battle.Results.Windows;

/// <summary>Shown when a battle is lost: why, a tip, and the ways to go on.</summary>
public partial class QorBattleOverGUI : QorBattleGUIBase
{
    const string Tips = "losstipsdata";

    /// <summary>Offset from the type of a frontier stage to the id of its tip.</summary>
    const int FrontierTips = 63;

    /// <summary>Number of tips about longer flights, which come first in the table; they fit when all units have fallen out of the stage.</summary>
    const int TipsOnFlights = 3;

    const int AllHaveFlown = 2005215, AllHaveFallen = 2005216, AllAreAsleep = 2005260,
        HelpOffered = 2005217, ContinueOffered = 2005218, BeginsOnMap = 2005240, EndsHere = 2005256;

    public Label? reasonLabel;
    public Label? tipsLabel;
    public SceneObject? retryCrossObject, worldCrossObject, continueCrossObject;
    public Collider? retryButtonCollider, worldButtonCollider, continueButtonCollider;
    public Label? TitleLabel, RetryButtonLabel, WorldButtonLabel, ContinueButtonLabel;

    static QorBattleManager Battle => QorBattleManager.Instance;

    /// <summary>The party still stands, but has no flight left.</summary>
    static bool HaveAllFlown => Battle.Alive()?.playerUnits.Exists(unit => unit != null && unit.IsRunning()) == true;

    /// <summary>Advice about levels, things and helpers would be in vain.</summary>
    static bool IsPartyGiven => Rules.IsWithoutHelper || Battle.Alive()?.IsFixedDeckStage() == true;

    /// <summary>Shows another tip.</summary>
    public void SettingTips()
    {
        if (tipsLabel.Alive() is not { } label || QorDataTableManager.Instance is not { } tables)
            return;
        if (DefeatsInRow.HelperAt(Run.SelectStageID) is > 0 and var helper)
        {
            label.Text = tables.GetText(Battle.Defeat.IsContinueFree ? ContinueOffered : HelpOffered).Put("{0}", tables.GetItemNameFromID(helper));
            return;
        }
        if (tables.GetTableData(Tips) is not { } tips)
        {
            Log.Warn("Tipsデータが参照できません");
            return;
        }
        if (tips.GetDataCount() < 1)
        {
            Log.Warn("Tipsデータが参照できません(2)");
            return;
        }
        var stageType = Run.SelectBattleType == BattleType.FrontierStage
            ? (int)FrontierFeats.KindOf(Run.SelectStageID, Run.SelectStageLV) : 0;
        // Uses a separate random state: a continued battle must not depend on the tip.
        var chance = new RandState(Clock.Unix);
        var lost = Battle.Alive();
        var text = stageType is >= 1 and <= 3 ? lost != null && DefeatTips.OnPlanet(lost) is > 0 and var missing ? missing
                : tables.GetIntFromLabel(Tips, stageType + FrontierTips, "message_text_id")
            : lost != null && DefeatTips.For(lost) is { Count: > 0 } fitting ? fitting[chance.Range(0, fitting.Count)]
            : tips.GetIntFromIndex(chance.Range(0, HaveAllFlown || IsPartyGiven ? TipsOnFlights : CountTips(tips)), "message_text_id");
        label.Text = DefeatTips.Words(lost, text);
    }

    /// <summary>Number of general tips; those for frontier stages are at the end of the table.</summary>
    static int CountTips(QorTableData tips)
    {
        var count = tips.GetDataCount();
        while (count > 1 && tips.GetIntFromIndex(count - 1, "tips_id") > FrontierTips)
            count--;
        return count;
    }

    /// <summary>Explains the defeat: it can be lost with units still alive, when all have been shot or a spell has ended it.</summary>
    public void TellReason()
    {
        if (reasonLabel.Alive() is { } label && Tables.Alive() is { } tables && Battle.Alive() is { } battle)
            label.Text = tables.GetText(battle.FinalSpell.HasBeatenParty ? AllAreAsleep : HaveAllFlown ? AllHaveFlown : AllHaveFallen);
    }

    public void SetRetryButtonAccess(bool sw) => BattleMenus.Allow(sw, retryCrossObject, retryButtonCollider);

    public void SetWorldButtonAccess(bool sw) => BattleMenus.Allow(sw, worldCrossObject, worldButtonCollider);

    public void SetContinueButtonAccess(bool sw) => BattleMenus.Allow(sw, continueCrossObject, continueButtonCollider);

    public void TapRetryButton() => pushButton(BattleMenu.OverRetry, 0);

    // The pale buttons say why they can't be used, in place of the tip.
    public void TapRetryCross() => tipsLabel.Alive()?.Text = Tables.GetText(BeginsOnMap);

    public void TapContinueCross() => tipsLabel.Alive()?.Text = Tables.GetText(EndsHere);

    public void TapWorldButton()
    {
        if (!BattleMenus.IsCutOffFromHunt)
            pushButton(BattleMenu.OverWorld, 0);
    }

    public void TapContinueButton() => pushButton(BattleMenu.OverContinue, 0);

    protected override void StartStep()
    {
        Battle?.battleOverGUI = this;
        // The tip is chosen again when the battle is lost, so a missing table is no error yet.
        if (QorDataTableManager.Instance?.GetTableData(Tips) != null)
            SettingTips();
    }

    protected override void DestructionStep()
    {
        if (Battle?.battleOverGUI == this)
            Battle.battleOverGUI = null;
    }
}

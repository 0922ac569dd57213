namespace Vantoria.Game.Battle.Results.Windows;

/// <summary>What a lost battle can teach: the tips name what the party lacked.</summary>
internal static class DefeatTips
{
    const int TooStrong = 2005219, WeakSpotsMissed = 2005220, NobodyCameAlong = 2005228, WeakerPrey = 2005229, HolesStay = 2005230,
        LightSendsHome = 2005252, FlatKicks = 2005253, HeldOut = 2005257, NobodyHealed = 2005258, TrainCompanions = 1600002008, TapInFlight = 1600002009;

    /// <summary>
    /// Levels between the party and its strongest foe from which on nothing else matters; from half of them on companions lag behind the player.
    /// </summary>
    const int FarAbove = 10;

    /// <summary>Text ids of the names of foes follow this one by their numbers.</summary>
    const int FoeNames = 1620000000;

    /// <summary>Fewer blows that came to nothing were bad luck.</summary>
    const int ManyInVain = 4;

    /// <summary>What a lost battle on a planet shows beyond doubt; 0 when that is nothing, and the tip for its kind of stage fits.</summary>
    public static int OnPlanet(QorBattleManager battle) => FindHeldOut(battle) != null ? HeldOut
        : !battle.Tricks.Heals && !battle.playerUnits.Exists(unit => unit.Alive()?.IsRunning() == true) ? NobodyHealed : 0;

    /// <summary>The text, with the foe that it is about.</summary>
    public static string Words(QorBattleManager? battle, int text) => text == HeldOut && battle.Alive() is { } lost && FindHeldOut(lost) is { } foe
        ? Tables.GetText(text).Put("{0}", Tables.GetText(FoeNames + foe.popEnemyID)).Put("{1}", Tables.GetText(foe.hintText)) : Tables.GetText(text);

    /// <summary>Who still stands because most blows did next to nothing. Its line tells what was missing.</summary>
    static QorEnemyBattleController2? FindHeldOut(QorBattleManager battle)
    {
        var (found, most) = ((QorEnemyBattleController2?)null, ManyInVain - 1);
        foreach (var unit in battle.enemyUnits)
        {
            if (unit.Alive() is QorEnemyBattleController2 { hintText: > 0 } foe && foe.withstood > most && foe.IsRunning())
                (found, most) = (foe, foe.withstood);
        }
        return found;
    }

    /// <summary>Texts that fit; none when the party had all that it needs.</summary>
    public static List<int> For(QorBattleManager battle)
    {
        // Nobody sinks it in one battle.
        if (Run.IsChaseTreasureShipBattle())
            return [HolesStay];
        // Whoever misses the rest of a wave would have decided it.
        if (battle.playerUnits.Exists(unit => unit.Alive()?.nowMode == CharaMode.LoseAWave))
            return [LightSendsHome];
        // Nothing else helps those who don't get to the foes.
        if (battle.Tricks.KicksSentBack > 1)
            return [FlatKicks];
        if (FindHeldOut(battle) != null)
            return [HeldOut];
        List<int> fitting = [];
        var foes = battle.enemyUnits.FindAll(unit => unit != null && unit.IsRunning());
        var own = battle.playerUnits.FindAll(unit => unit != null && !unit.IsFriend());
        // The levels of hunted foes are steps of their own, far above those of a party that can beat them.
        if (Run.Hunt.IsOn)
            fitting.Add(WeakerPrey);
        // Nobody can train a lent party.
        else if (foes.Count > 0 && own.Count > 0 && !battle.IsFixedDeckStage())
        {
            var level = (int)own.Average(unit => unit.level);
            // An extra boss fights alone, and whoever lost to it has won the stage: there it is strength that was missing.
            if (foes.Max(unit => unit.level) - level >= (battle.IsExWaveBattle() ? FarAbove / 2 : FarAbove))
                fitting.Add(User.GetLevel() - level >= FarAbove / 2 ? TrainCompanions : TooStrong);
        }
        if (!battle.Tricks.HitsWeakSpots && foes.Exists(unit => battle.IsWeakPointEnemyIsDisply(unit) && !battle.IsInvalidWeakPointPopEnemyId(unit)))
            fitting.Add(WeakSpotsMissed);
        if (!battle.Tricks.Taps)
            fitting.Add(TapInFlight);
        // Nobody can be chosen for the very first battle.
        if (Run.SelectBattleType == BattleType.NormalBattle && Run.BattleData.friendInfo is not { charaLevel: > 0 }
            && User.GetTutorialsList(TutorialsType2.StartTutorial))
            fitting.Add(NobodyCameAlong);
        return fitting;
    }
}

namespace Vantoria.Game.Battle.Manager;

/// <summary>Begins to load a battle before it begins.</summary>
/// <remarks>What is loaded belongs to the manager's object until the battle is taken down.</remarks>
internal sealed class ExpectedBattle(QorBattleManager battle)
{
    /// <summary>The stage and what every battle needs come while the screen is still being covered.</summary>
    public void Expect(int stage) => Load(NeededIn(stage));

    /// <summary>The player is still choosing who comes along, and may go back.</summary>
    public void ReadAhead(int stage)
    {
        Forget();
        QorPatchManager.Instance.ReadAhead(battle.Object, NeededIn(stage));
    }

    /// <summary>
    /// Begins to load the units as soon as the plan is there: a story may be read before the battle, and meanwhile all of them arrive.
    /// </summary>
    public void ExpectUnits()
    {
        Objects.AreBegunAhead = true;
        var foes = (Run.BattleData.waveDatas ?? []).SelectMany(wave => wave.enemyPops).Select(pop => pop.enemyID).Where(id => id != 0).Distinct();
        var figures = PutPoint.Enemies is { } table ? foes.Where(table.ContainsId).Select(id => table.GetStringFromId(id, "enemy_name") ?? "") : [];
        var pets = ((int[])[User.GetSupporterItemId(), Run.SelectFrinedSupporter]).Where(pet => pet > 0).Select(QorAvatarManager.PetPath);
        Load([.. figures, .. pets]);
    }

    /// <summary>The battle does not begin after all.</summary>
    public void Forget() => QorPatchManager.Instance.Alive()?.ReleaseAssetBundleObject(battle.Object);

    string[] NeededIn(int stage)
    {
        string[] place = StageLoader.Exists(stage) ? [StageLoader.PathOf(stage)] : [];
        return [.. place, .. battle.preloadAssetBundles, .. battle.expansionUIAssetPaths];
    }

    void Load(string[] paths)
    {
        foreach (var path in paths)
            QorPatchManager.Instance.LoadAssetBundleObject(battle.Object, path, false);
    }
}

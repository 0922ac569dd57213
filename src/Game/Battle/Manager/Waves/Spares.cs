using System.Collections;

namespace Vantoria.Game.Battle.Manager;

/// <summary>
/// Fills pools while a wave comes in: one attack may hit and defeat many enemies at once, and creating all effects then would make the battle stutter.
/// </summary>
[Passing]
internal sealed class Spares(QorBattleManager battle)
{
    const int MostSpares = 10;

    /// <summary>Attacks that have been seen to in this battle.</summary>
    readonly HashSet<string> attacks = [];

    readonly BattleField field = battle.Field;

    /// <summary>Prepares spare skills for one unit after the other, because nothing may halt the entrance.</summary>
    public IEnumerator FillPools()
    {
        if (!battle.firstWaveEndFlag)
        {
            // The pools of the last battle were destroyed with it.
            attacks.Clear();
            battle.battleRouletteGUI.Alive()?.PrepareTraits();
            if (battle.FirstTurn.HasBonuses)
                battle.StartRoutine(SpareBonuses());
        }
        var units = (List<QorBattleController2>)[.. field.Party, .. field.Enemies, .. field.Supporters];
        units.RemoveAll(unit => unit == null);
        foreach (var reaction in units.SelectMany(unit => new[] { unit.deadSkillName, unit.normalDamageSkillName }).GroupBy(name => name))
            SpareSkill(reaction.Key, reaction.Count());
        foreach (var unit in units)
        {
            var known = attacks.Count;
            foreach (var attack in unit.Alive()?.useAssetBundleNames ?? [])
                SpareAttack(attack);
            if (attacks.Count > known)
                yield return null;
        }
    }

    /// <summary>Pools the effects of an attack and of the skills that it starts.</summary>
    void SpareAttack(string attack)
    {
        if (Loaded(attack)?.Get<QorSkill2>() is not { } pattern || !attacks.Add(attack))
            return;
        SpareEffects(pattern, 1);
        foreach (var path in pattern.useAssetBundleNames)
        {
            if (Loaded(path)?.Get<QorSkill2>() is { } started && started.skillElements.Any(element => element is DamagingElement))
                SpareSkill(path, MostSpares);
            else
                SpareAttack(path);
        }
    }

    /// <summary>
    /// Loads the skills that the battle begins with, which no unit lists as assets, and pools a copy for each member. Loaded only when they are
    /// wanted, all members would have theirs at once in place of one after another.
    /// </summary>
    IEnumerator SpareBonuses()
    {
        foreach (var skill in (string[])(battle.PartyEffects.All.Count > 0 ? [FirstTurn.BonusSkill, FirstTurn.DeckBonusSkill] : [FirstTurn.BonusSkill]))
        {
            if (QorPatchManager.Instance.Alive() is { } patches)
                yield return battle.StartRoutine(patches.WaitLoadAssetBundleObject(battle.Object, skill, false));
            SpareSkill(skill, field.Party.Count);
            if (Loaded(skill)?.Get<QorSkill2>() is not { } pattern)
                continue;
            // The effect's bundle is loaded with the first copy.
            while (!pattern.IsDoneAssetBundle())
                yield return null;
            // Both use the same effect, one shortly after the other.
            SpareEffects(pattern, 2 * field.Party.Count);
        }
    }

    void SpareSkill(string? path, int count)
    {
        if (Loaded(path)?.Get<QorSkill2>() is not { } pattern)
            return;
        count = Math.Min(count, MostSpares);
        if (SpentSkills.CanServeAgain(pattern))
            QorSkillPoolManager.Instance.Alive()?.spent.Spare(path!, pattern, count);
        SpareEffects(pattern, count);
    }

    void SpareEffects(QorSkill2 pattern, int count)
    {
        foreach (var shown in pattern.skillElements.OfType<ParticleElement>())
        {
            if (Loaded(shown.particleName) is not { } effect)
                continue;
            if (shown is KeptEffectElement)
                KeptEffects.Of(battle.Object).Spare(effect);
            else if (shown.LetsGo)
                QorSkillPoolManager.Instance.Alive()?.spentEffects.Spare(effect, count);
        }
    }

    /// <summary>Units hold references to their assets, so these don't have to be kept here.</summary>
    static SceneObject? Loaded(string? path)
    {
        if (string.IsNullOrEmpty(path) || QorPatchManager.Instance.Alive()?.GetAssetBundleObject(null, path) is not { } asset)
            return null;
        QorPatchManager.Instance.releaseAssetBundleObject(path);
        return asset as SceneObject;
    }
}

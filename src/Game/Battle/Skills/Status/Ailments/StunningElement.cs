namespace Vantoria.Game.Battle.Skills.Status.Ailments;

/// <summary>Lets a unit lose turns, by a chance that depends on how well its kind resists.</summary>
public abstract class StunningElement : LastingEffectElement
{
    /// <summary>Texts with a chance for each <see cref="StunRegist"/>, by the attacker's skill level.</summary>
    static readonly int[] oddsByLevel = [800000944, 800000945, 800000946, 800000947, 800000948];

    /// <summary>Starts on a unit that withstands.</summary>
    public string buffFailedSkillName = "";

    /// <summary>Percent by <see cref="StunRegist"/>, where a text lacks them.</summary>
    public int[] stunOddsDefault = [100, 50, 50, 30, 20, 20, 10, 0, 0];

    public int stunOddsDirect;

    /// <summary>Stuns only units with the target feature.</summary>
    public bool limitedFeature;
    public UnitFeature targetFeature;

    public int[] IDStunOddsLevel = [.. oddsByLevel];

    protected internal abstract BuffType Effect { get; }

    protected virtual float Power => 0;

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.Add(buffFailedSkillName);
    }

    /// <summary>Percent for a kind of units.</summary>
    public abstract int GetStunOdds(int resistNo);

    protected override bool CanTake(QorBattleController2 unit) =>
        base.CanTake(unit) && unit.CheckAddBuff(Effect) && (!limitedFeature || unit.CheckFeature(targetFeature));

    protected override void Give(QorBattleController2 unit, QorBattleController2? attacker)
    {
        if (GetOdds(unit) >= Rand.Range(1, 101))
            Give(unit, attacker, Effect, 1, Power, 0);
        else
            unit.GoDirectSkill(buffFailedSkillName, false, false);
    }

    protected virtual int GetOdds(QorBattleController2 unit) => GetStunOdds(unit.stunResistNo);

    /// <summary>Finds the text for the attacker's level; a pet's attacks are its levels. Null when there is no such level.</summary>
    protected int? FindLevelText(int[]? texts)
    {
        var owner = GetTopOwnerBattleController();
        if (owner == null)
            return 0;
        var level = owner switch
        {
            QorPlayerBattleController2 player => player.skillLevel - 1,
            QorPetBattleController pet => pet.normalSkillIndex,
            _ => -1,
        };
        if (texts != null && level >= 0 && level < texts.Length)
            return texts[level];
        Log.Error(owner is QorPetBattleController
            ? $"{owner.Object.Name} nonreferenceable IDStunOddsLevel return 0"
            : $"{owner.Object.Name} doesn't have Skill Level (NOT PLAYER)....!!");
        return null;
    }

    /// <summary>The chance that a text holds for a kind of units.</summary>
    protected static int ReadOdds(int textId, int resistNo, Func<int, int> otherwise)
    {
        var text = textId == 0 ? "" : Tables.GetText(textId);
        if (text == "")
            return otherwise(resistNo);
        var pieces = text.Split('$');
        return resistNo < 0 || resistNo >= pieces.Length ? 0 : int.TryParse(pieces[resistNo], out var odds) ? odds : otherwise(resistNo);
    }

    protected static int OddsOf(int[] odds, int resistNo)
    {
        if (resistNo >= 0 && resistNo < odds.Length)
            return odds[resistNo];
        Log.Warn($"Invalid StunRegistType : {resistNo}");
        return 0;
    }
}

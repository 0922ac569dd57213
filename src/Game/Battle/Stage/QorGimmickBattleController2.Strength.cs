namespace Vantoria.Game.Battle.Stage;

// The gimmick's strength, and its values in a snapshot of the battle.
public partial class QorGimmickBattleController2
{
    const string LeanKey = "lea_x";

    /// <summary>Some stand before or behind the plane of the battle.</summary>
    const string DepthKey = "position_x";

    static readonly string[] partsKeys = ["parts1_hp", "parts2_hp", "parts3_hp"];

    /// <summary>Strength by the level of the stage. A level without a value uses that of the level below.</summary>
    public QorGimmickRankData statusRank2 = new(), statusRank3 = new(), statusRank4 = new(), statusRank5 = new(),
        statusRank6 = new(), statusRank7 = new(),
        statusRank8 = new(), statusRank9 = new(), statusRank10 = new();

    /// <summary>The same from level 11 on.</summary>
    public QorGimmickRankData[] laterRanks = [];

    /// <summary>Whoever comes to the same place by another stage meets other foes there, and things that suit them.</summary>
    public StrengthElsewhere[] elsewhere = [];

    public int GetSubjugationGimmickId() => gimmickExpansionData.Alive()?.SubjugationGimmickId ?? 0;

    public void SetGimmickStatus(float maxhp, float hp, float atk, float def) => (hpMaxPower, hpPower, atkPower, defPower) = (maxhp, hp, atk, def);

    public virtual void SetRankStatus(int rank)
    {
        var (hp, atk, def) = (hpPower, atkPower, defPower);
        if (elsewhere.Length > 0 && Array.Find(elsewhere, other => other.stageId == Run.SelectStageID) is { } guest)
        {
            setRankData(ref hp, ref atk, ref def, guest.ranks[Math.Clamp(rank, 1, guest.ranks.Length) - 1]);
            SetGimmickStatus(hp, hp, atk, def);
            return;
        }
        ReadOnlySpan<QorGimmickRankData> ranks =
            [statusRank2, statusRank3, statusRank4, statusRank5, statusRank6, statusRank7, statusRank8, statusRank9, statusRank10,
                .. laterRanks];
        foreach (var data in ranks[..Math.Clamp(rank - 1, 0, ranks.Length)])
            setRankData(ref hp, ref atk, ref def, data);
        SetGimmickStatus(hp, hp, atk, def);
    }

    void setRankData(ref float hp, ref float atk, ref float def, QorGimmickRankData rankData)
    {
        if (rankData.IsSet)
            (hp, atk, def) = (rankData.hpPower, rankData.atkPower, rankData.defPower);
    }

    public override void Resume(string key)
    {
        base.Resume(key);
        if (QorBattleResume.Instance.Alive() is not { } store)
            return;
        for (var i = 0; i < partsKeys.Length; i++)
            store.SetLong(key + partsKeys[i], UtilFunc.ToLong(PartGroup(i + 1)?.hpPower ?? 0));
        store.SetInt(key + LeanKey, (int)Transform.LocalEuler.X);
        store.SetFloat(key + DepthKey, Transform.Position.X);
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        if (QorBattleResume.Instance.Alive() is not { } store)
            return;
        for (var i = 0; i < partsKeys.Length; i++)
            PartGroup(i + 1)?.hpPower = store.GetLong(key + partsKeys[i]);
    }

    public override void LateRecovery(string key)
    {
        base.LateRecovery(key);
        if (QorBattleResume.Instance.Alive() is not { } store)
            return;
        Transform.LocalEuler = Transform.LocalEuler with { X = store.GetInt(key + LeanKey) };
        Transform.Position = Transform.Position with { X = store.GetFloat(key + DepthKey) };
    }
}

namespace Vantoria.Game.Screens.Party.Members;

/// <summary>Levels and weapons that the player has bought for companions since the last report to the server.</summary>
internal sealed class TrainingBill
{
    /// <summary>Companions and, beside them, the levels that they have gained.</summary>
    public List<int> PostNPCID { get; } = [];

    /// <inheritdoc cref="PostNPCID"/>
    public List<int> PostNPCLV { get; } = [];

    /// <summary>Pairs of a companion's first job and his present weapon; 0 for his first one.</summary>
    public List<int> PostWeaponNPC { get; } = [];

    /// <inheritdoc cref="PostWeaponNPC"/>
    public List<int> PostWeaponID { get; } = [];

    public long TotalNeedGold { get; private set; }

    public bool IsEmpty => PostNPCID.Count == 0 && PostWeaponNPC.Count == 0;

    public void AddLevels(int member, int levels, long gold)
    {
        TotalNeedGold += gold;
        var place = PostNPCID.IndexOf(member);
        if (place >= 0)
        {
            PostNPCLV[place] += levels;
            return;
        }
        PostNPCID.Add(member);
        PostNPCLV.Add(levels);
    }

    /// <summary>Replaces an earlier change of the same companion.</summary>
    public void SetWeapon(int job, int weapon)
    {
        var place = PostWeaponNPC.IndexOf(job);
        if (place >= 0)
        {
            PostWeaponID[place] = weapon;
            return;
        }
        PostWeaponNPC.Add(job);
        PostWeaponID.Add(weapon);
    }

    /// <summary>Adds the purchases that were made while this bill was being refused.</summary>
    public void Add(TrainingBill later)
    {
        for (var i = 0; i < later.PostNPCID.Count; i++)
            AddLevels(later.PostNPCID[i], later.PostNPCLV[i], 0);
        for (var i = 0; i < later.PostWeaponNPC.Count; i++)
            SetWeapon(later.PostWeaponNPC[i], later.PostWeaponID[i]);
        TotalNeedGold += later.TotalNeedGold;
    }
}

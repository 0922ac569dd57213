namespace Vantoria.Content.World.Kinds;

/// <summary>
/// What a foe is among others: it decides its label, how hard it is to stun and to poison, and what it leaves. The numbers are those of
/// <see cref="StunRegist"/>, by which texts list chances.
/// </summary>
internal enum FoeKind
{
    Common = StunRegist.Zako,

    /// <summary>Stands among common ones, larger and stronger.</summary>
    LesserBoss = StunRegist.ZakoBoss,

    /// <summary>Comes now and then, and doesn't stay long.</summary>
    Rare = StunRegist.ZakoRare,

    Boss = StunRegist.Boss,
    RareBoss = StunRegist.RareBoss,

    /// <summary>Keeps the way to the next planet.</summary>
    Guardian = StunRegist.MVPBoss,

    /// <summary>Waits behind the last wave.</summary>
    ExtraBoss = StunRegist.ExBoss,

    Chest = StunRegist.TreasureBox,

    /// <summary>Nobody fells it alone, or in one battle.</summary>
    RaidBoss = StunRegist.RaidBoss,
}

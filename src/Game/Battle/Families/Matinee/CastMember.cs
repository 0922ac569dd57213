namespace Vantoria.Game.Battle.Families.Matinee;

/// <summary>Somebody of the school play. Whoever has learned the part more often finds something for the others, too.</summary>
public abstract class CastMember : QorMagicGirlsPlayerBattleController
{
    /// <summary>From so many copies beyond the first on there is a second find.</summary>
    const int SecondFind = 5;

    /// <summary>Copies beyond the first; a friend's unit counts as one.</summary>
    protected int Rehearsals => IsFriend() ? 0 : Battle?.GetNpcPlusNum(charaJob) ?? 0;

    protected QorNpcBuff Finds(QorNpcBuff.Types what, int value = 1) => new(what, value, charaJob, charaNpcFlag: true);

    protected QorNpcBuff? FindsLater(QorNpcBuff.Types what) => Rehearsals >= SecondFind ? Finds(what) : null;
}

namespace Vantoria.Game.Battle.Manager;

// The music of the waves.
public partial class QorBattleManager
{
    internal string? nowBattleBgmName;

    internal void playBattleBgm(int waveIndex) => throw new NotImplementedException();
}

using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Throws a part of itself, which comes back.</summary>
[StillToCome]
public partial class QorKappaBattleController : QorZedureFlightPlayerBattleController
{
    public Vector3 partsMovePosition = new(0, 0, 5);
    public float partsMoveDelay = 0.4f;
    public float partsMoveTime = 1;
    public EaseType partsMoveType = EaseType.easeInOutCubic;
    public float partsBackStartTime = 3.5f;

    public enum PartsState
    {
        Default = 0,
        Go = 1,
        Return = 2,
        Pause = 3,
    }

    /// <summary>How the part is thrown by one kind of skill.</summary>
    public class PartsMoveSetting
    {
        /// <summary>Where it flies without a foe ahead.</summary>
        public Vector3 partsMovePosition = new(0, 0, 5);

        public float partsMoveDelay = 0.4f, partsMoveTime = 1;
        public EaseType partsMoveType = EaseType.easeInOutCubic;

        /// <summary>Seconds after the throw.</summary>
        public float partsBackStartTime = 3.5f;
    }
}

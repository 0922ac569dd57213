namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Gives a unit a voice.</summary>
public class VoiceComponent : QorCharacterComponentBase
{
    public UnitVoice voice = new();

    /// <summary>
    /// Calls out at the great moments of a unit. In a battle one speaks at a time: others wait for a moment, or keep it to themselves.
    /// </summary>
    public class UnitVoice : UnitPart
    {
        /// <summary>Takes for each moment; without one the unit is silent.</summary>
        public string[] thrown = [], strikes = [], turn = [], hurt = [], glad = [];

        /// <summary>Seconds after which the warden, who shouts as she kicks, has begun or is silent this time.</summary>
        const float Kicked = .06f;

        /// <summary>Longest wait for others, in seconds: for the warden, and for the end of a shout in flight.</summary>
        const float InFlight = .5f, AtABlow = .25f;

        /// <summary>After a victory the warden speaks first. Not all begin at once, and after so long nobody any more.</summary>
        const float FirstCheer = .95f, LastCheer = 2.4f;

        string[] waiting = [];
        float from, until;

        internal override IEnumerable<string> AssetNames => [.. thrown, .. strikes, .. turn, .. hurt, .. glad];

        internal override void ModeChanged(CharaMode oldMode)
        {
            switch (Unit.nowMode)
            {
                case CharaMode.Shot:
                    Call(thrown, Kicked, InFlight);
                    break;
                case CharaMode.HitSkill or CharaMode.TapSkill:
                    Call(strikes, 0, AtABlow);
                    break;
                case CharaMode.SecondSkill:
                    Call(turn, 0, AtABlow);
                    break;
                case CharaMode.Win when oldMode != CharaMode.Win:
                    Call(glad, FirstCheer + Rand.Aside.Range(0, .4f), LastCheer);
                    break;
                default:
                    waiting = [];
                    break;
            }
        }

        internal override void HitEnds(QorDamageData answer, in QorAddDamageData hit, bool isPercent)
        {
            if (answer is { IsSuccessDamage: true, DamageValue: > 0 } && waiting.Length == 0)
                Call(hurt, 0, 0);
        }

        internal override void FrameStep()
        {
            if (waiting.Length == 0 || Time.Now < from || QorSoundManager2.Instance is not { } sounds)
                return;
            if (!sounds.IsSomebodySpeaking)
            {
                Say(sounds);
                waiting = [];
            }
            else if (Time.Now >= until)
                waiting = [];
        }

        void Call(string[] takes, float after, float longest) => (waiting, from, until) = (takes, Time.Now + after, Time.Now + longest);

        void Say(QorSoundManager2 sounds)
        {
            var first = Rand.Aside.Range(0, waiting.Length);
            for (var i = 0; i < waiting.Length; i++)
            {
                var take = waiting[(first + i) % waiting.Length];
                if (take == sounds.LastVoice)
                    continue;
                sounds.PlayAssetVoice(take, 1, 1);
                return;
            }
        }
    }
}

namespace Vantoria.Game.Battle.Hud.Life;

// How it flinches: the gauge shakes, a face winces, sparks fly, and after the hardest hits coloured shadows show behind it.
public partial class QorTotalHPGauge
{
    /// <summary>Seconds for which a hit's animation is shown.</summary>
    public float damageActionEndTime = 1.44f;

    /// <summary>Shown only after a hit.</summary>
    public SceneObject? rootDamageAction;

    /// <summary>Parts that shake and flash.</summary>
    public List<GaugeMotion> actionMotions = [];

    public SceneObject? objectRootShadow;
    public List<GaugeMotion> shadowMotions = [];

    /// <summary>The face at rest, again and again, and after a hit.</summary>
    public GaugeMotion normalFace = new(), damageFace = new();

    /// <summary>Sprite for a wave without hit points.</summary>
    public string deadFaceSpriteName = "";

    public QorTotalHPHitEffect[] hitEffects = [];

    /// <summary>Three patterns, which take turns.</summary>
    public HitEffectData[] hitEffectShowSetting = [], hitEffectShowSetting_B = [], hitEffectShowSetting_C = [];

    int nextEffectSetting;

    HitEffectData[] sparks = [];
    int nextSpark;
    float sparkTime, hideTime;

    /// <summary>One spark of a pattern.</summary>
    public class HitEffectData
    {
        public ActionType usageType = ActionType.Common;

        /// <summary>Index of the spark.</summary>
        public int useIndex;

        /// <summary>Seconds after the one before.</summary>
        public float startTime;

        public Vector3 position;

        /// <summary>Degrees.</summary>
        public Vector3 direction;
    }

    void StartAction(ActionType kind)
    {
        hideTime = Time.Now + damageActionEndTime;
        rootDamageAction.Alive()?.SetActive(true);
        foreach (var motion in actionMotions)
            motion.Start(kind);
        damageFace.Start(kind);
        StartHitEffects();
        if (kind != ActionType.Large)
            return;
        objectRootShadow.Alive()?.SetActive(true);
        foreach (var motion in shadowMotions)
            motion.Start(kind);
    }

    void PlayAction()
    {
        // Under the pause menu the gauge stands still while time passes: what shakes has to come to rest afterwards.
        foreach (var motion in actionMotions)
            motion.Advance(Time.Frame);
        foreach (var motion in shadowMotions)
            motion.Advance(Time.Frame);
        if (hideTime == 0)
            return;
        LetSparksFly();
        if (Time.Now >= hideTime)
            HideAction();
    }

    void HideAction()
    {
        hideTime = 0;
        rootDamageAction.Alive()?.SetActive(false);
        objectRootShadow.Alive()?.SetActive(false);
    }

    void PlayFace()
    {
        damageFace.Advance(Time.Frame);
        if (!damageFace.IsOver)
        {
            normalFace.Stop();
        }
        else if (currentHP < 1)
        {
            normalFace.Stop();
            normalFace.picture.Alive()?.SpriteName = deadFaceSpriteName;
        }
        else
        {
            normalFace.Advance(Time.Frame);
            if (normalFace.IsOver)
                normalFace.Start(ActionType.Common);
        }
    }

    void StartHitEffects()
    {
        foreach (var spark in hitEffects)
            spark.Alive()?.Hide();
        sparks = nextEffectSetting switch { 0 => hitEffectShowSetting, 1 => hitEffectShowSetting_B, _ => hitEffectShowSetting_C };
        nextEffectSetting = (nextEffectSetting + 1) % 3;
        (nextSpark, sparkTime) = (0, Time.Now);
    }

    void LetSparksFly()
    {
        for (; nextSpark < sparks.Length; nextSpark++)
        {
            var spark = sparks[nextSpark];
            if (!spark.usageType.Includes(currentActType))
                continue;
            if (Time.Now < sparkTime + spark.startTime)
                return;
            sparkTime += spark.startTime;
            hitEffects[spark.useIndex].Alive()?.StartEffect(spark.position, spark.direction);
        }
    }
}

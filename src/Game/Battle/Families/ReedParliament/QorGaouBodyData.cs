using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.ReedParliament;

/// <summary>Settings on a body that goes from foe to foe: with which steps it does so, and how it comes back when it was thrown out.</summary>
public partial class QorGaouBodyData : QorAssetBundleCollection
{
    /// <summary>Point of its arc at which a step begins: from 0.5 the unit only falls.</summary>
    public float HeightFromValueForITweenSystem;

    /// <summary>When the attack ends inside another collider, the unit moves out of it.</summary>
    public bool EnableEscapeCollider;

    /// <summary>Places before small, middle and large foes: z below 0 is on the unit's own side.</summary>
    public List<Vector3> Offset = [new(0, 2.5f, -2.5f), new(0, 5, -5), new(0, 7.5f, -7.5f)];

    public List<SkillMoveData> SkillMoveDatas = [];

    /// <summary>Skill after the last step.</summary>
    public string endSkillName = "";

    public OutLanding Landing = new() { fieldOutRecovery = true, outLandingHeight = 4, outLandingHeightTime = 1 };

    public class SkillMoveData
    {
        /// <summary>Seconds between the beginning of its skill and its flight, and of that.</summary>
        public float m_WaitTime, m_MoveTime;
        public EaseType m_MoveEaseType;

        /// <summary>Height of the arc.</summary>
        public float m_Height;
        public EaseType m_HeightEaseType = EaseType.linear;

        /// <summary>By skill level, when it was tapped and in later turns.</summary>
        public string[] m_TapSkillNames = new string[5], m_AttackSkillNames = new string[5];
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(Landing.AssetNames);
        foreach (var step in SkillMoveDatas)
            abnames.AddRange([.. step.m_TapSkillNames, .. step.m_AttackSkillNames]);
    }
}

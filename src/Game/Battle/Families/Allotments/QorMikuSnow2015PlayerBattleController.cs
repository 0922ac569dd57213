/*
 * Picks an attack in three steps: a unit that fits the near search gets the inherited skill, one
 * that fits the farther search gets a skill chosen for it, and otherwise a skill without a target
 * is played. Both attack calls go through StartVadiroAttack, which stores type and index on the
 * unit and starts the StartAttack coroutine that reads them. AttackSearch.Find does each search
 * and reports which condition was met, and the condition classes decide whether a unit fits.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Families.Allotments;

/// <summary>Hayward: Looks left and right, and chooses his attack by the foes that he sees there.</summary>
public class QorMikuSnow2015PlayerBattleController : QorHatsunePlayerBattleController
{
    /// <summary>Near by, and farther off.</summary>
    public AttackSearch m_PrimaryAttackSearch = new(), m_SecondaryAttackSearch = new();

    /// <summary>A nearby unit that matches one of them gets the skill for its trade.</summary>
    public List<PrimaryAttackCondition> m_PrimaryAttackConditions = [];

    /// <summary>The first one that a farther unit matches; it may have skills of its own.</summary>
    public List<SecondaryAttackCondition> m_SecondaryAttackConditions = [];

    /// <summary>By skill level: for farther units, and without a target.</summary>
    public List<string> m_SecondaryTapSkillNames = [], m_SecondaryAttackSkillNames = [], m_TapSukaSkillNames = [], m_AttackSukaSkillNames = [];

    /// <summary>For farther units with the weapon that is made for him, by skill level.</summary>
    public string[] SecondarySpecialWeaponTapSkillNames = [], SecondarySpecialWeaponAttackSkillNames = [];

    /// <summary>
    /// Forward and back are relative to the way he faces; HalfOf turns them into right or left.
    /// </summary>
    public enum SearchAreaMode
    {
        Whole = 0,
        ForwardOnly = 1,
        BackOnly = 2,
        UpOnly = 3,
        DownOnly = 4,
    }

    public bool IsAttack() => Attack.IsRunning;

    /// <summary>
    /// Only starts the search; StartAttack plays the inherited tap skill through base.GoTapSkill,
    /// since calling this override from there would start the attack anew.
    /// </summary>
    public override void GoTapSkill(int index) => StartVadiroAttack(VadiroAttackType.TapSkill, index);

    public override void GoNormalSkill(int index, bool isMain) => StartVadiroAttack(VadiroAttackType.NormalSkill, index);

    /// <summary>A box has no colour.</summary>
    public override bool IsChangeTargetAttributeUpDown(QorBattleController2? targetBattleController,
        out QorBattleAttributeUpDown.RelationType changeRelationType)
    {
        // A missing target compares as unequal to a box, so it goes to the base as well.
        if (Battle?.IsAttributeBattle() != true || targetBattleController.Alive()?.rare != (int)QorBattleHpGUI.RareType.TreasureBox)
            return base.IsChangeTargetAttributeUpDown(targetBattleController, out changeRelationType);
        changeRelationType = QorBattleAttributeUpDown.RelationType.Equal;
        return true;
    }

    public override void StartVadiroAttack(VadiroAttackType atkType, int index)
    {
        base.StartVadiroAttack(atkType, index);
        (vadiroAttackType, vadiroAttackSkillIndex) = (atkType, index);
        // StartAttack takes no arguments, so type and index must be stored before it starts.
        Attack.Play(StartAttack());
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        foreach (var condition in m_SecondaryAttackConditions)
            AddSkillNames(abnames, [.. condition.m_TapSkillNames], [.. condition.m_AttackSkillNames]);
    }

    IEnumerator StartAttack()
    {
        var index = vadiroAttackSkillIndex;
        // With only coins left the near search is skipped and the usual attack follows at once.
        // Which near condition was met does not matter, so the index is dropped.
        if (Battle?.HasOnlyCoinsLeft == true || m_PrimaryAttackSearch.Find(this, m_PrimaryAttackConditions, out _) != null)
        {
            if (IsVadiroTapSkill())
                base.GoTapSkill(index);
            else
                base.GoNormalSkill(index, true);
            // The inherited calls hand back no interval to wait for, so the skill manager is asked
            // in each frame until the skill's interval is over. Without a manager the wait ends
            // immediately.
            while (GetSkillManager()?.IsSkillInterval() == true)
                yield return null;
            yield break;
        }

        string skill;
        if (m_SecondaryAttackSearch.Find(this, m_SecondaryAttackConditions, out var found) is { } target)
        {
            SetEnemyTargetData(target.GetID());
            // The index is valid only because a unit was found; after a failed search it equals
            // the number of conditions.
            var own = m_SecondaryAttackConditions[found];
            // The condition's own skill comes first, then the weapon's, then the common one for
            // farther units. Choose answers an empty list with an empty name, not null, so its
            // length is tested; Armed gives null, which lets ?? go on.
            skill = Choose(own.m_TapSkillNames, own.m_AttackSkillNames, index) is { Length: > 0 } special
                ? special : Armed(IsVadiroTapSkill() ? SecondarySpecialWeaponTapSkillNames : SecondarySpecialWeaponAttackSkillNames, index)
                ?? Choose(m_SecondaryTapSkillNames, m_SecondaryAttackSkillNames, index);
        }
        else
        {
            skill = Choose(m_TapSukaSkillNames, m_AttackSukaSkillNames, index);
        }
        // If no skill starts, the attack ends without a wait.
        if (ExecSkill(true, skill) is { } played)
            yield return waitTime(played.intervalTime);
    }

    /// <summary>
    /// Levels outside the list are clamped: with three names, index 5 gives the third and -1 the
    /// first. An empty list gives an empty name.
    /// </summary>
    string Choose(List<string> tap, List<string> attack, int index)
    {
        var names = IsVadiroTapSkill() ? tap : attack;
        return names.Count == 0 ? "" : names[Math.Clamp(index, 0, names.Count - 1)];
    }

    /// <summary>Area in which he searches for targets.</summary>
    public class AttackSearch
    {
        public QorSkillTargetSelector m_SkillTargetSelector = new();

        public bool m_IsSearchCoin;

        /// <summary>
        /// Given for a unit that faces right; Find mirrors Z for the other side and scales the
        /// whole offset.
        /// </summary>
        public Vector3 m_SearchOffsetPosition;

        public SearchAreaMode m_SearchAreaMode;

        /// <returns>The first unit that meets the first condition which any unit meets.</returns>
        internal QorBattleController2? Find<T>(QorPlayerBattleController2 unit, List<T> conditions, out int fitting) where T : PrimaryAttackCondition
        {
            // With an offset of Z 3 and a scale of 2, the search is centred 6 ahead of him: at +6
            // when he faces right, at -6 when he faces left.
            var (scale, isRight) = (unit.GetSkillManager()?.skillScaleSize ?? 1, unit.CheckRightDirection());
            var place = unit.Transform.Position
                + m_SearchOffsetPosition with { Z = isRight ? m_SearchOffsetPosition.Z : -m_SearchOffsetPosition.Z } * scale;
            m_SkillTargetSelector.SearchTarget(place, unit.GetHitLayerMask(false, true, false, false), scale,
                m_IsSearchCoin ? QorSkillTargetSelector.SearchMode.ForceSearchCoin : QorSkillTargetSelector.SearchMode.NonSearchCoin);
            // The half is cut at the shifted place, not at the unit itself, so a large offset also
            // moves the dividing line.
            m_SkillTargetSelector.ExtractTargetHalfSide(place, HalfOf(isRight));
            var count = m_SkillTargetSelector.GetTargetCount();
            // The order of conditions outweighs the order of units: if the first unit meets only
            // condition 1 and the second meets condition 0, the second is returned with fitting 0.
            // Without any conditions the result is null, however many units are near.
            for (fitting = 0; fitting < conditions.Count; fitting++)
            {
                // ChoiceTarget takes no index and steps through the units by itself, so it must be
                // rewound for each condition.
                m_SkillTargetSelector.InitializeTargetIndex();
                for (var i = 0; i < count; i++)
                {
                    if (QorSkillPoolManager.Instance.Alive()?.GetBattleController(m_SkillTargetSelector.ChoiceTarget()) is { } target
                        && target != unit
                        && conditions[fitting].IsTarget(target))
                    {
                        return target;
                    }
                }
            }
            return null;
        }

        /// <summary>
        /// Facing left, ForwardOnly becomes Left and BackOnly becomes Right. Up and down ignore the
        /// facing, and Whole cuts nothing.
        /// </summary>
        QorSkillTargetSelector.ExtractHalfMode HalfOf(bool isRight) => (m_SearchAreaMode, isRight) switch
        {
            (SearchAreaMode.ForwardOnly, true) or (SearchAreaMode.BackOnly, false) => QorSkillTargetSelector.ExtractHalfMode.Right,
            (SearchAreaMode.ForwardOnly, false) or (SearchAreaMode.BackOnly, true) => QorSkillTargetSelector.ExtractHalfMode.Left,
            (SearchAreaMode.UpOnly, _) => QorSkillTargetSelector.ExtractHalfMode.Up,
            (SearchAreaMode.DownOnly, _) => QorSkillTargetSelector.ExtractHalfMode.Down,
            _ => QorSkillTargetSelector.ExtractHalfMode.None,
        };
    }

    /// <summary>Traits that he searches. An empty list matches all.</summary>
    public class PrimaryAttackCondition
    {
        public List<QorBattleHpGUI.RareType> m_TargetRareTypes = [];
        public List<BuffType> m_TargetHaveBuffTypes = [], m_TargetUnhaveBuffTypes = [];

        /// <summary>
        /// One of the wanted buffs is enough, but a single unwanted one rules the unit out: with A
        /// and B wanted and C unwanted, a unit with A passes, and one with A and C does not.
        /// </summary>
        internal bool IsTarget(QorBattleController2 target) =>
            (m_TargetRareTypes.Count == 0 || m_TargetRareTypes.Contains((QorBattleHpGUI.RareType)target.rare))
            && (m_TargetHaveBuffTypes.Count == 0 || m_TargetHaveBuffTypes.Exists(buff => target.GetBuff(buff) != null))
            && !m_TargetUnhaveBuffTypes.Exists(buff => target.GetBuff(buff) != null);
    }

    public class SecondaryAttackCondition : PrimaryAttackCondition
    {
        /// <summary>By skill level; none for the skill that strikes all.</summary>
        public List<string> m_TapSkillNames = [], m_AttackSkillNames = [];
    }
}

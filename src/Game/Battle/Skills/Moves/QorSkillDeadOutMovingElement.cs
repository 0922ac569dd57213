namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Carries its unit away in several moves and then out of the battle, unless it withstands.</summary>
public class QorSkillDeadOutMovingElement : QorSkillDeadOutElement
{
    public List<MovingData> m_MovingDatas = [];

    /// <summary>Null until it is decided; true when the unit has to go.</summary>
    bool? m_CheckKillFlag;
    bool m_DoneFlag;
    int m_MovingDataIndex;

    /// <summary>Time on the skill's clock.</summary>
    float m_WaitTimeMoving;
    NotifyBlockType m_NotifyBlockType;

    float? keepTimeOfTemplate;

    public override void RunElement()
    {
        if (!IsLive || parentBattleController.Alive() is not { } unit || parentSkill.Alive() is not { } skill)
            return;

        if (m_CheckKillFlag == null)
        {
            m_NotifyBlockType = unit.CheckDeadOutBlock();
            m_CheckKillFlag = m_NotifyBlockType == NotifyBlockType.None;
        }
        if (m_CheckKillFlag == false)
        {
            keepTimeOfTemplate ??= keepTime;
            keepTime = 0;
            if (!m_DoneFlag)
                ShowBlock(unit, m_NotifyBlockType);
            m_DoneFlag = true;
        }
        else if (m_MovingDataIndex < m_MovingDatas.Count)
        {
            var move = m_MovingDatas[m_MovingDataIndex];
            if (skill.nowTime < move.startMovingTime)
                return;
            SetMove(move);
            (m_WaitTimeMoving, m_MovingDataIndex) = (skill.nowTime + move.hokanTime, m_MovingDataIndex + 1);
        }
        else if (skill.nowTime >= m_WaitTimeMoving)
        {
            TakeOut(unit);
        }
    }

    public override void EndElement()
    {
        base.EndElement();
        if (m_CheckKillFlag == true && parentBattleController.Alive() is { } unit)
            TakeOut(unit);
    }

    /// <summary>Each use decides anew.</summary>
    public override void Recycle()
    {
        base.Recycle();
        (m_CheckKillFlag, m_DoneFlag, m_MovingDataIndex, m_WaitTimeMoving) = (null, false, 0, 0);
        keepTime = keepTimeOfTemplate ?? keepTime;
    }

    void TakeOut(QorBattleController2 unit)
    {
        if (m_DoneFlag)
            return;
        m_DoneFlag = true;
        unit.SetOutMode(deadHeart);
    }

    void SetMove(MovingData move)
    {
        if (parentSkillManagerScr.Alive() is not { } owner)
            return;
        var offset = move.isWorld ? move.movingPosition : QorSkillMovingElement2.ToPlane(owner, move.movingPosition, owner.skillScaleSize);
        owner.SetMovingAnimation(offset, true, move.hokanTime, move.moveCurveSpeed, move.isDisableCollider,
            QorSkillMovingElement2.TakenLayers(move.manualCoinAndItemHitCheck), move.isRevivalCollider, false);
    }

    public class MovingData
    {
        /// <summary>Time on the skill's clock.</summary>
        public float startMovingTime;

        public Vector3 movingPosition;

        /// <summary>Otherwise Z is ahead of the unit.</summary>
        public bool isWorld;

        /// <summary>Seconds.</summary>
        public float hokanTime = 1;

        /// <summary>1 moves evenly; higher ones start fast and slow down.</summary>
        public float moveCurveSpeed = 2;

        /// <summary>The unit can't be hit on the way, and can be again at the end.</summary>
        public bool isDisableCollider;
        public bool isRevivalCollider = true;

        /// <summary>The unit takes coins and items along.</summary>
        public bool manualCoinAndItemHitCheck;
    }
}

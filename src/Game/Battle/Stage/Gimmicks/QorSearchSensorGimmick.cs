namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>A beam that sees who flies through it. Those who dash look for it themselves, as they are too fast to be noticed.</summary>
public class QorSearchSensorGimmick : QorSearchGimmickBattleController
{
    public StatusRankData[] m_StatusRankDatas = [];

    /// <summary>Node whose scale is the length of the beam.</summary>
    public Transform? m_Beam;

    /// <summary>Nothing touches anything on the layer of its light.</summary>
    protected override Layer? ColliderLayer => Layer.Default;

    public override void SetRankStatus(int rank)
    {
        base.SetRankStatus(rank);
        if (m_StatusRankDatas.ElementAtOrDefault(rank - 1) is not { } status)
            return;
        Object.SetActive(status.Enable);
        m_Beam.Alive()?.LocalScale = new(1, 1, status.SensorLength);
        if (status.AnimationName != "" && GetAvatar() is { } avatar)
            avatar.SetBaseAnimation(status.AnimationName);
    }

    public record StatusRankData
    {
        public bool Enable = true;
        public float SensorLength = 1;

        /// <summary>Clip with which it looks around.</summary>
        public string AnimationName = "";
    }
}

using System.Collections;

namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>A train that rides through the stage once in each turn of the gimmicks.</summary>
public class QorCoasterGimmick : QorGimmickBattleController2
{
    /// <summary>Prepared: the tracks below it, of which it takes one.</summary>
    public TrackPath[] m_Paths = [];
    public int m_CurrentPathIndex;

    /// <summary>Prepared: the cars, front to back.</summary>
    public List<Transform> m_Coasters = [];

    public string m_InitializeSkillName = "";

    /// <summary>Distance from car to car.</summary>
    public float m_KeepDistanceValue = 2;

    /// <summary>Units a second.</summary>
    public float m_Speed = 20;

    float distance;

    protected override void editorSetup()
    {
        base.editorSetup();
        m_Paths = Object.GetAllBelow<TrackPath>(inactive: true);
        m_Coasters = [.. Object.GetAllBelow<Renderer>(inactive: true).Select(car => car.Transform).Where(car => car.Name == "Coaster")];
    }

    public override IEnumerator WaitForUpdatingByGimmickTurn()
    {
        if (m_Paths.ElementAtOrDefault(m_CurrentPathIndex).Alive() is not { Length: > 0 } path || m_Speed <= 0 || !IsRunning())
            yield break;
        GoDirectSkill(m_InitializeSkillName, false, false);
        for (distance = 0; distance < path.Length; distance += IsInHitStop() ? 0 : m_Speed * Time.Frame)
        {
            Put(Transform, path, distance);
            for (var i = 0; i < m_Coasters.Count; i++)
                Put(m_Coasters[i], path, Math.Max(distance - m_KeepDistanceValue * (i + 1), 0));
            yield return Wait.FrameEnd;
        }
    }

    static void Put(Transform car, TrackPath path, float distance)
    {
        const float ahead = 0.1f;
        var place = path.PlaceAt(distance);
        car.Position = place;
        car.LookAt(path.PlaceAt(distance + ahead), Vector3.UnitY);
    }
}

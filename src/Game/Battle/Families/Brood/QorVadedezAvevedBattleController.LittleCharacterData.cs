namespace Vantoria.Game.Battle.Families.Brood;

public partial class QorVadedezAvevedBattleController
{
    /// <summary>A small unit that belongs to a larger one.</summary>
    public class LittleCharacterData
    {
        /// <summary>Template of the chick, one of those that the hen loads.</summary>
        public string m_PrefabName = "";

        /// <summary>Moves the chick to the target and back.</summary>
        public QorTeleportSystem m_TeleportSystem = new();

        /// <summary>The lowest goes first.</summary>
        public int m_SortIndex;

        /// <summary>Its place beside the larger one, and another while she faces the player: he would not see it behind her.</summary>
        public Vector3 m_IdleOffsetPosition, m_WinOffsetPosition;

        /// <summary>Seconds until it sets out.</summary>
        public float m_WaitTimeForStartAttack;

        /// <summary>It is pulled back to its place beside the hen.</summary>
        internal bool m_IsKeepingIdleOffsetPosition;

        /// <summary>Where it was in the last frame; while it is away from the hen it moves only by itself.</summary>
        internal Vector3 Away;

        QorBattleController2? m_MyBattleController;

        /// <summary>Null before it was made.</summary>
        public QorBattleController2? MyBattleController => m_MyBattleController.Alive();

        public bool IsAttacking => MyBattleController?.Attack.IsRunning == true;

        /// <returns>False when it has no template of a unit.</returns>
        public bool Create(QorBattleController2? parent)
        {
            if (parent == null || m_PrefabName == ""
                || QorPatchManager.Instance.Alive()?.GetAssetBundleObject(parent.Object, m_PrefabName) is not SceneObject template
                || QorObjectPoolManager.Instance.Alive()?.CreatePooled(parent.Object, template, parent.Transform.Position,
                    Quaternion.Identity) is not { } made)
            {
                return false;
            }
            if (made.Get<QorBattleController2>() is not { } unit)
            {
                QorObjectPoolManager.Instance.DestroyPooled(made);
                return false;
            }
            // The layer decides on whose side it fights.
            made.Layer = parent.Object.Layer;
            unit.GetSkillManager()?.SetTopOwnerID(parent.GetTopOwnerID());
            unit.SetParentBattleController(parent);
            unit.GetAvatar()?.InitShader();
            unit.hitRituPower = parent.GetAtkHitPower();
            // It may follow a target outside the stage.
            unit.disableOutCheck = true;
            m_TeleportSystem.Init(unit);
            unit.Transform.SetParent(parent.Transform, keepWorld: false);
            parent.GetAvatar()?.Surroundings.Add(unit.Transform);
            (unit.Transform.LocalPosition, unit.Transform.LocalRotation) = (m_IdleOffsetPosition, Quaternion.Identity);
            (m_MyBattleController, m_IsKeepingIdleOffsetPosition) = (unit, true);
            return true;
        }
    }
}

namespace Vantoria.Game.Data.Player;

/// <summary>Holds the record of a member's weapon.</summary>
public class QorNPCWeaponClass : Component
{
    public class NPCWeaponStr
    {
        /// <summary>The member's job.</summary>
        public int ID;

        /// <summary>The weapon chosen for the member, 0 while it uses its usual one.</summary>
        public int Weapon;
    }
}

namespace Vantoria.Game.Data.Player;

/// <summary>Holds the record of a friend.</summary>
public class QorFriendStatusClass : Component
{
    /// <summary>One friend as the friend list shows it. Sorts by level, highest first.</summary>
    public class FriendStatusStr : IComparable<FriendStatusStr>
    {
        public string FriendCode = "";
        public string UserName = "";
        public int TitleNameID;
        public int Atk;
        public int HP;
        public int Level;
        public int JobID;
        public string TwitterName = "";
        public string FaceBookName = "";
        public int TwitterConnect;
        public int FaceBookConnect;

        /// <summary>Last play in local time: year, month, day, hour, minute and second at 0, 5, 8, 11, 14 and 17.</summary>
        public string LastTime = "";

        public int PrincessID;
        public int PrincessLV;
        public int SupporterID;
        public int SupporterLV;
        public int LastStageID;

        public int CompareTo(FriendStatusStr? other) => other == null ? 1 : other.Level.CompareTo(Level);
    }
}

namespace Vantoria.Game.Core;

/// <summary>A friend's accounts outside the game. Nothing uses it yet.</summary>
public class FriendStr
{
    public string AccountID = "";
    public string AccountName = "";
    public cTwitter Twitter = new();
    public cFaceBook FaceBook = new();
}

public class cTwitter
{
    public string ID = "";
    public string Name = "";
    public string ScreenName = "";
}

public class cFaceBook
{
    public string ID = "";
    public string Name = "";
}

namespace Vantoria.Game.Net;

/// <summary>One operation for each server action.</summary>
public partial class QorNetWorkAPI : QorNetWorkVariable
{
    public void GetTips(NetWorkCallBack _cb) => _cb(ErrorCode.e_NetWorkNone);

    public void ChangeNPCFormation(string deck, NetWorkCallBack _cb) => _cb(ErrorCode.e_NetWorkNone);

    public void Login(NetWorkCallBack _cb, int slot) => _cb(ErrorCode.e_NetWorkNone);

    /// <summary>Deletes the player of the last login.</summary>
    public void DataDeleteForTitle(NetWorkCallBack _cb) => _cb(ErrorCode.e_NetWorkNone);
}

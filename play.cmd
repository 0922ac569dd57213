@rem The same as play, for Windows.
@dotnet run "%~dp0make.cs" && dotnet "%~dp0out\game\Vantoria.dll" %*

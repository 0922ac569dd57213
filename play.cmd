@rem The same as play, for Windows.
@if "%~1"=="--help" type "%~dp0src\Desktop\options.txt" & exit /b
@if not exist "%~dp0out\made" echo Vantoria is made ready. The first time takes about a minute.
@dotnet run "%~dp0make.cs" title && dotnet "%~dp0out\game\Vantoria.dll" %*

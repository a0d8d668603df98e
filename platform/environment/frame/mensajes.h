#pragma once

class QString;

// In a message box: why what the user has asked for was not done. SendMensajeError stops him only for what is critical.
void Avisa(QString const &szTexto);

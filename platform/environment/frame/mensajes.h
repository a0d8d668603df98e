#pragma once

class QString;

// Shows a message box: why a command of the user wasn't executed. SendMensajeError() does so only for critical errors.
void Avisa(QString const &szTexto);

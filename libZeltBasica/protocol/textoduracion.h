#pragma once

class QDateTime;
class QString;

// Returns a duration, such as "1 día 2 horas 5 segs". Empty if it is zero or negative, or if one of the times is invalid.
// The units are translated in the context pszContexto.
QString TextoDuracion(const char *pszContexto, QDateTime const &dtInicio, QDateTime const &dtFin, bool bConMilisegundos);

#pragma once
#include <QIcon>
#include <QObject>
#include <array>

// The icons of commands, kinds of object and states, by number or by the name of their picture. GUI thread only.
class VCGestorRecursos : public QObject
{
    Q_OBJECT
public:
#define ICONO(nombre) nombre,
    enum EIdIcono {
#include "vcgestorrecursos.def"
        NumeroIconos
    };
#undef ICONO

    // nSize: 0 small, 1 medium, 2 large. Few pictures exist in all sizes.
    QString GetPathResource(QString const &szNombre, int nSize) const;
    QString GetPathResource(EIdIcono eIcono, int nSize) const;
    QIcon GetIcono(EIdIcono eIcono, int nSize) const;
    QIcon GetIcono(EIdIcono eIcono) const { return GetIcono(eIcono, m_nSize); }

private:
    void OlvidaIconos() const { m_aIconos = {}; }

    int m_nSize = 0;
    mutable std::array<std::array<QIcon, 3>, NumeroIconos> m_aIconos;    // null until first used
};

VCGestorRecursos *GetGestorRecursos();

// Selects the text of a line edit or spin box, also inside a browse field.
void selectAllText(QWidget *pWidget);

#pragma once
#include "vccampolista.h"
#include <QPixmap>
#include <memory>
#include <vector>

class VCPVControlFormulario;

// Pictures of the records of a list, as a form shows them. It locks none. One hidden form serves for all, unless it has handlers
// or holds other forms: these are built for each record, as they may rely on it.
class VCSelloFormulario
{
public:
    explicit VCSelloFormulario(VCMapObjeto const *pFormulario);              // of the list's table; not owned
    ~VCSelloFormulario();

    // Whether Pinta would wait for masters or pictures of that record. The list's reader brings them then, and says
    // celdillaLeida with that place.
    bool FaltaAlgo(VCProcesadorListaClient &lista, VCClientFicha *pFicha, int nLugar) const;
    // Null when the record can't be read or the form refuses. Runs handlers: not for a paint event.
    QPixmap Pinta(VCProcesadorListaClient &lista, unsigned int nDir, QSize const &size, qreal dEscala);

private:
    bool Abre(VCProcesadorListaClient &lista, unsigned int nDir);

    VCMapObjeto const *m_pObjeto;
    bool m_bReutilizable;
    std::vector<VCCampoLista> m_campos;                   // that its controls show
    std::unique_ptr<VCPVControlFormulario> m_pFormulario;
};

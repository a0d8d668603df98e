#pragma once
#include "vccampolista.h"
#include <QPixmap>
#include <memory>
#include <vector>

class VCPVControlFormulario;

// Draws pictures of the records of a list, as a form shows them, without locking the records. Uses one
// hidden form for all records. If the form has handlers or contains other forms or views, creates it
// again for each record, as these may rely on it.
class VCSelloFormulario
{
public:
    explicit VCSelloFormulario(VCMapObjeto const *pFormulario);              // for the list's table; not owned
    ~VCSelloFormulario();

    // Returns whether Pinta() would have to wait for masters or pictures of the record. Then the list's reader reads
    // them, and emits celdillaLeida with this place.
    bool FaltaAlgo(VCProcesadorListaClient &lista, VCClientFicha *pFicha, int nLugar) const;
    // Null if the record can't be read or the form refuses. Runs handlers, so don't call it in a paint event.
    QPixmap Pinta(VCProcesadorListaClient &lista, unsigned int nDir, QSize const &size, qreal dEscala);

private:
    bool Abre(VCProcesadorListaClient &lista, unsigned int nDir);

    VCMapObjeto const *m_pObjeto;
    bool m_bReutilizable;
    std::vector<VCCampoLista> m_campos;                   // fields that the form's controls show
    std::unique_ptr<VCPVControlFormulario> m_pFormulario;
};

// Searches on the client. If a search has a form, the user fills it in first.
#include "catalogue/data/busqueda.h"
#include "boxes/registry/vcmapestibador.h"
#include "dialogs/vcformulariodlg.h"
#include "forms/vcpvcontrolformulario.h"
#include "lanzador.h"
#include "processes/data/objetosdatos.h"
#include "vcprocesadorfichaclient.h"
#include <QCoreApplication>
#include <QThread>

bool PreguntaConFormulario(VCMapObjeto const *pFormulario, VCProcesadorFichaClient &pregunta, QWidget *pParent)
{
    if (QThread::currentThread() != qApp->thread())
        return false;                                     // dialogs need the GUI thread
    auto *pFicha = static_cast<VCProcesadorFichaClient *>(pregunta.DuplicarProcesadorConMismaFicha());
    pFicha->InitObjetoMain(pFormulario);
    pFicha->SetDatosVariablesFrom(&pregunta);
    VCFormularioDlg dialogo(pParent);
    dialogo.GetFormulario()->m_bSubformularioEnDialogo = true;               // the form doesn't store the record
    const bool bOK = dialogo.InitOrigenFicha(pFicha) && dialogo.exec() == QDialog::Accepted;
    if (VCProcesador const *pUsado = dialogo.GetFormulario()->GetProcesadorInterno())
        pregunta.SetDatosVariablesFrom(pUsado);
    return bOK;
}

VCProcesador *EjecutarObjetoBusqueda(VCMapObjeto const *pBusqueda, VCProcesador *pContexto, bool &bOK, QWidget *pParent)
{
    VCMapObjeto const *pFormulario = GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, GetFormularioBusqueda(pBusqueda));
    VCProcesador *pLista = EjecutarBusqueda(pBusqueda, *pContexto, [=](VCProcesadorFichaDatos &pregunta) {
        return !pFormulario || PreguntaConFormulario(pFormulario, static_cast<VCProcesadorFichaClient &>(pregunta), pParent);
    });
    bOK = pLista != nullptr;
    return pLista;
}

/*
 * Keeps a widget's selected row and a pointer field in step, over a list of the linked table's
 * records. SetFicha() goes from field to row, and calls Carga() on first use and once more if the
 * record is not in the list. GetFicha() goes from row to field. The widget supplies the row
 * through GetFila() and PonFila().
 */
#include "registrosenlazados.h"
#include "catalogue/dictionary/tabla.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "vboundfieldcombobox.h"
#include "vboundfieldlistbox.h"
#include <QStandardItemModel>

// Reads all records of the linked table into the model. The first call creates the model's processor.
bool VCRegistrosEnlazados::Carga(VCClientFicha const &maestro)
{
    auto pTabladir = std::make_unique<VCTabladir>();
    if (!maestro.GetSucursal()->BusAll(maestro.GetIDTabla(), *pTabladir))
        return false;
    // A reload keeps the processor, and with it the shown field; only the set of records is
    // replaced.
    if (m_modelo.GetLista()) {
        m_modelo.SetTabladir(pTabladir.release(), true);
        return true;
    }
    VCMapObjeto const *pCampo = GetCampoNombre(maestro.GetMapTabla()) ? GetCampoNombre(maestro.GetMapTabla()) : GetCampoCodigo(maestro.GetMapTabla());
    if (m_idCampo.IsEmpty() && pCampo)
        m_idCampo = pCampo->GetIdentificador();
    auto *pLista = new VCProcesadorListaClient(maestro.GetSucursal(), maestro.GetIDTabla());
    pLista->SetTabladir(pTabladir.release());
    // The list is filled and sorted before the model receives it.
    pLista->Ordenar(m_idCampo.GetTexto(), false, nullptr);
    m_modelo.Init(pLista, m_idCampo.GetTexto());
    return true;
}

void VCRegistrosEnlazados::SetFicha(VCClientFicha *pFicha)
{
    auto const *pMaestro = pFicha ? static_cast<VCClientFicha const *>(pFicha->GetFichaMaestro(m_idPuntero)) : nullptr;
    if (!pMaestro || (!m_modelo.GetLista() && !Carga(*pMaestro)))
        return;
    VCFicha const *pActual = pFicha->TicarMaestro(m_idPuntero, 0);
    const unsigned int nDir = pActual ? pActual->GetDir() : 0;
    unsigned int nFila = VCTabladir::NoEsta;
    if (nDir) {
        nFila = m_modelo.GetLista()->GetPropietario()->m_pTabladir->LocalizarDir(nDir);
        // The record may be newer than the list, so it is read again, but only once. If the record
        // is still missing, NoEsta goes to PonFila().
        if (nFila == VCTabladir::NoEsta && Carga(*pMaestro))
            nFila = m_modelo.GetLista()->GetPropietario()->m_pTabladir->LocalizarDir(nDir);
    }
    if (GetFila() != int(nFila))
        PonFila(int(nFila));
}

void VCRegistrosEnlazados::GetFicha(VCClientFicha *pFicha, int nFila)
{
    auto const *pMaestro = pFicha ? static_cast<VCClientFicha const *>(pFicha->GetFichaMaestro(m_idPuntero)) : nullptr;
    const int nCampo = pMaestro ? pFicha->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, m_idPuntero) : -1;
    if (nCampo < 0)
        return;
    const unsigned int nDir = m_modelo.GetDir(m_modelo.index(nFila, 0));
    VCFicha const *pActual = pFicha->TicarMaestro(m_idPuntero, 0);
    // Same record, or no row and an empty field: returns before OnChangeCampo() can report a
    // change that is none.
    if (nDir == (pActual ? pActual->GetDir() : 0))
        return;
    if (!nDir) {
        pFicha->m_pRegistro->ClearCampo(nCampo);
        pFicha->OnChangeCampo(nCampo);
        return;
    }
    // Reads into a copy, so a failed Leer() leaves the master of pFicha intact. SetFicha() then
    // moves the selection back to the record in the field.
    VCClientFicha elegido(*pMaestro);
    if (elegido.Leer(nDir))
        pFicha->SetMaestro(nCampo, &elegido);
    else
        SetFicha(pFicha);
}

// Replaces the model, which is deleted before the combo box.
VBoundFieldComboBox::~VBoundFieldComboBox() { setModel(new QStandardItemModel(this)); }

VBoundFieldListBox::VBoundFieldListBox(QWidget *pParent)
    : VListaDeEleccion(pParent)
{
    setModel(&m_modelo);
    // Must follow setModel(), which gives the view a new selection model.
    connect(selectionModel(), &QItemSelectionModel::currentRowChanged, this, [this] { emit currentRowChanged(currentRow()); });
}

// Detaches the view while m_modelo still exists.
VBoundFieldListBox::~VBoundFieldListBox() { setModel(nullptr); }

void VBoundFieldListBox::setCurrentRow(int nFila)
{
    const auto eComo = selectionMode() == SingleSelection ? QItemSelectionModel::ClearAndSelect
        : selectionMode() == NoSelection                  ? QItemSelectionModel::NoUpdate
                                                          : QItemSelectionModel::SelectCurrent;
    selectionModel()->setCurrentIndex(m_modelo.index(nFila, 0), eComo);
}

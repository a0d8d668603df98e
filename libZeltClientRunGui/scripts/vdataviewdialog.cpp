#include "vdataviewdialog.h"
#include "processes/vcprocesadorficha.h"
#include "processes/vcprocesadorlista.h"
#include "records/vcficha.h"
#include "records/vctabladir.h"
#include "script/info/vcinfoobjectforscript.h"
#include "script/records/vckorlanregisterlistobjectforscript.h"
#include "script/records/vregister.h"

VDataViewDialog::VDataViewDialog(VCKorlanRootObjectForScript *pRaiz, QObject *pParent) : VObjectInstance(pRaiz, pParent) {}
VDataViewDialog::~VDataViewDialog() = default;

void VDataViewDialog::Desenlaza()
{
    m_pRegister = nullptr;
    m_pRegisterList = nullptr;
}

void VDataViewDialog::setDataView(int nTypeObj, QString const &szIdRefObj)
{
    Desenlaza();
    PonObjetoConSuEntrada(VCInfoObjectForScript::EsTipo(nTypeObj) ? EMITipoMapObjeto(nTypeObj) : EMITipoMapObjeto::Ninguno, szIdRefObj);
}

bool VDataViewDialog::setRegister(VRegister *pVRegister)
{
    Desenlaza();
    if (CopiaEnEntrada(pVRegister))
        m_pRegister = pVRegister;
    return m_pRegister;
}

bool VDataViewDialog::setRegisterList(VCKorlanRegisterListObjectForScript *pVRegisterList)
{
    Desenlaza();
    if (CopiaEnEntrada(pVRegisterList))
        m_pRegisterList = pVRegisterList;
    return m_pRegisterList;
}

bool VDataViewDialog::exec()
{
    if (m_pEntrada)
        m_pEntrada->m_bObjetoMemoria = true;              // the dialog shows it, but doesn't delete it
    bool bAceptado;
    delete Ejecuta(bAceptado);
    if (bAceptado)
        DevuelveDatos();
    return bAceptado;
}

// Copies the accepted data to the script's object, unless the script has given it another table meanwhile.
void VDataViewDialog::DevuelveDatos()
{
    auto const *pFicha = qobject_cast<VCProcesadorFicha *>(m_pEntrada.get());
    auto const *pLista = qobject_cast<VCProcesadorLista *>(m_pEntrada.get());
    if (m_pRegister && m_pRegister->GetFicha() && m_pRegister->GetProcesador()->GetMapTabla() == pFicha->GetMapTabla())
        m_pRegister->GetFicha()->CopyFrom(pFicha->GetFicha());
    if (m_pRegisterList && m_pRegisterList->GetMapTabla() == pLista->GetMapTabla())
        m_pRegisterList->GetProcesador()->SetTabladir(new VCTabladir(pLista->GetTabladir()));
}

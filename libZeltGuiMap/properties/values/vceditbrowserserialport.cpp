#include "vceditbrowserserialport.h"
#include "services/serial/vcgestordispositivosserie.h"
#include "services/serial/vcrundispositivoserie.h"
#include "shell/vcgestorrecursos.h"
#include "vcdlgconfigserialport.h"

VCEditBrowserSerialPort::VCEditBrowserSerialPort(QWidget *pParent) : VLineEditBrowser(pParent, true)
{
    SetIcono(GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_moverabajo));
    m_pEditor->setReadOnly(true);
}

VCRunDispositivoSerie *VCEditBrowserSerialPort::NuevoDispositivo() const
{
    VCRunDispositivoSerie *pDispositivo = GetGestorDispositivosSerie()->NewDispositivoSerie(m_pMapObjeto);
    pDispositivo->setStringConfig(m_szConfiguracion);
    return pDispositivo;
}

void VCEditBrowserSerialPort::Init(VCMapObjeto const *pObjeto, QString const &szConfiguracion)
{
    m_pMapObjeto = pObjeto;
    m_szConfiguracion = szConfiguracion;
    setText(szConfiguracion.isEmpty() ? QString() : NuevoDispositivo()->getDescripcion());
    setCursorPosition(0);
}

void VCEditBrowserSerialPort::onPressBrowser()
{
    if (!m_pMapObjeto)
        return;
    VCRunDispositivoSerie const *pDispositivo = NuevoDispositivo();
    VCDlgConfigSerialPort dlg(m_nPlataforma, m_pMapObjeto, this);        // shares ownership of pDispositivo
    PosicionaVentanaRespectoPadre(&dlg);
    if (dlg.exec() == QDialog::Accepted)
        Init(m_pMapObjeto, pDispositivo->getStringConfig());
}

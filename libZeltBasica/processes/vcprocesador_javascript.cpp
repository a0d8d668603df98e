#include "catalogue/proceso.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "vcprocesador.h"

void VCProcesador::EjecutarJavaScript(VCMapObjeto const *pObjeto, QObject *, QWidget *)
{
    QString szFichero;
    GetPathFileScript(pObjeto, szFichero);
    if (szFichero.isEmpty())
        return;
    GetGestorMensajes()->Send(VCGestorMensajes::SalidaError, tr("Los procesos en JavaScript no se pueden ejecutar en este programa"),
                              QStringLiteral("JavaScript"), VCGestorMensajes::Aviso, 0);
    GetProcesadorPrincipal()->m_bRetorno = false;
}

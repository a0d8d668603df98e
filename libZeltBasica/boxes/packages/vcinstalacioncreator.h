#pragma once
#include "vcmultifilerun.h"
#include <memory>

class QWidget;
class VCInstalacionInfo;
class VCMapCaja;
class VCProgressModalDialog;
class VCSitio;

// Builds the installation package of a solution:
//     installinfo.kii, resources/{logo,banner,licencia}.SUFFIX
//     solutions/FILE             its boxes and their attached files
//     solutions/NAME/FILE        those of other solutions that they inherit
//     dat/FILE                   files of the server's disk
class VCInstalacionCreator
{
public:
    // The server and its key are for the data files. Of two solutions with the info's name the open one is meant.
    VCInstalacionCreator(QString const &szServidor, QString const &szEnganche, VCInstalacionInfo const *pInfo, QString const &szPaquete);
    virtual ~VCInstalacionCreator();

    static char const *GetDirResources() { return "resources"; }
    static char const *GetDirSoluciones() { return "solutions"; }
    static char const *GetDirDatos() { return "dat"; }
    static char const *GetInternalPathInstalacionInfo() { return "installinfo.kii"; }

    // From what is saved: the registry's boxes stay as they are. With a parent it shows its progress. What fails is reported
    // and left out, and the answer is then false.
    bool GenerarInstalacion(QWidget *pParent);
    QString const &GetErrores() const { return m_szErrores; }
    void AddMensajeError(QString const &szMensaje);

    bool AgregarCaja(VCMapCaja const *pCaja);
    bool AgregarFicheroAdjuntosCaja(VCMapCaja const *pCaja);

private:
    bool PuedeEmpezar();
    bool Avanza(QString const &szDescripcion);           // false once the user has cancelled
    void AgregarRecursos();
    void AgregarSolucion();
    void AgregarHeredadas(QStringList aszVistas, QStringList aszPendientes);
    void AgregarProyecto(VCMapCaja const *pCaja, QString const &szNombre);
    void AgregarDatos(QString const &szTemporal);
    QString GetEntrada(VCMapCaja const *pCaja, QString const &szFichero) const;

    QString m_szServidor;
    QString m_szEnganche;
    VCInstalacionInfo const *m_pInfo;                    // the caller's
    VCMultiFileRun m_archivo;
    VCSitio *m_pSitio;                                   // the registry's; may be null
    std::unique_ptr<VCProgressModalDialog> m_pProgreso;
    bool m_bCancelado = false;
    QString m_szErrores;
};

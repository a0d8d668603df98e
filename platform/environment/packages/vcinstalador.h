#pragma once
#include "vcpaquete.h"
#include "wizards/install/vcinstalacionwizard.h"

class VCSitio;

// Installs a package on a server, with the session of a developer. Doesn't deploy it: "haldur deploy" does.
class VCInstalador : public VCInstalacionWizard
{
    Q_OBJECT
public:
    VCInstalador(QString const &szServidor, QString const &szEnganche, VCPaquete const &paquete, QWidget *pParent);

    bool RunInstalacion() override;
    bool NecesitaDirectorioDeDatos() const override { return !m_paquete.m_datos.isEmpty(); }

private:
    bool Paso(QString const &szTarea, std::function<bool()> const &ejecuta);
    bool CompruebaBloqueos();
    bool Instala(VCPaquete::Solucion const &solucion);
    void RestauraAnteriores();
    bool InstalaDatos();

    VCPaquete const &m_paquete;
    QList<QPair<VCSitio const *, QMap<QString, QByteArray>>> m_anteriores;       // replaced boxes and files, by solution
};

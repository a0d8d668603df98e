#pragma once
#include "vcpaquete.h"
#include "wizards/install/vcinstalacionwizard.h"

class VCSitio;

// Sends a package to a server with a developer's session. It makes no instances: "haldur deploy" does.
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
    QList<QPair<VCSitio const *, QMap<QString, QByteArray>>> m_anteriores;       // projects that were replaced, by solution
};

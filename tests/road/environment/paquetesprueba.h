#pragma once
#include "entornoabierto.h"
#include "wizards/install/vcinstalacionpages.h"
#include "wizards/install/vcinstalacionwizard.h"
#include <QListWidget>
#include <QPushButton>

using AnteDialogo = std::function<void(QWidget *)>;

// Creates an installation package of the open solution, with the menu command.
inline void Empaqueta(EntornoAbierto const &e, QString const &szPaquete, AnteDialogo const &rellena = {})
{
    AlAbrirDialogo([&](QWidget *pDialogo) {
        if (rellena)
            rellena(pDialogo);
        e.Foto("paquete", pDialogo);
        EligeFichero(szPaquete);
        Boton(pDialogo, "Generar...")->click();
    });
    e.Elige("Crear paquete de instalación");
}

// Installs a package on the server of the last login. Returns the steps that the wizard lists,
// followed by "FIN" if it reached its last page.
inline QStringList Instala(EntornoAbierto const &e, QString const &szPaquete, AnteDialogo const &antesDeInstalar = {})
{
    QStringList aszPasos;
    QTimer usuario;
    QObject::connect(&usuario, &QTimer::timeout, [&] {
        auto *pAsistente = qobject_cast<VCInstalacionWizard *>(QApplication::activeModalWidget());
        if (!pAsistente)
            return;
        usuario.stop();
        e.Foto("instalar_inicio", pAsistente);
        pAsistente->botonNext->click();
        if (antesDeInstalar)
            antesDeInstalar(pAsistente);
        e.Foto("instalar_carpeta", pAsistente);
        pAsistente->botonNext->click();
        for (int n = 0; n < pAsistente->m_pPaginaRun->m_pListaTareas->count(); n++)
            aszPasos.append(pAsistente->m_pPaginaRun->m_pListaTareas->item(n)->text());
        const bool bFin = pAsistente->historial.last() == pAsistente->m_pPaginaFin;
        e.Foto(bFin ? "instalar_fin" : "instalar_fallo", pAsistente);
        if (bFin)
            aszPasos.append("FIN");
        (bFin ? pAsistente->botonFin : pAsistente->botonCancel)->click();
    });
    usuario.start(10);
    EligeFichero(szPaquete);
    e.Elige("Instalar paquete");
    return aszPasos;
}

// Starts an empty server with the administrator "ana", closes the open solution and logs in there.
inline bool PasaA(EntornoAbierto const &e, ServidorPrueba &servidor)
{
    return servidor.Verbo({"user", "ana"}) == 0 && servidor.Empieza() && e.Solucion().Cierra()
        && e.Solucion().Conecta(QUrl(servidor.GetUrl().replace("krtl://", "krtl://ana:@")));
}

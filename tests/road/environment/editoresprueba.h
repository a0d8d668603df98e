/*
 * Opens a map object in a tree-based edit view and lets a test look up rows, run the tree's
 * actions, choose from combo boxes and export the view as text. Tree, model and actions are
 * fetched through m_pVista on each call, so another Abre redirects them all to the new view. m_p
 * must hold a started environment first.
 */
#pragma once
#include "editviews/base/vcmapobjetomodel.h"
#include "editviews/base/vcmapobjetotreeeditview.h"
#include "entornoabierto.h"
#include "shell/itemviews/vctreeview.h"
#include <QComboBox>
#include <QFileDialog>
#include <QLineEdit>
#include <QUndoStack>

// Operates the edit view that was opened last, which must contain a tree.
struct EditoresPrueba
{
    using T = EMITipoMapObjeto;

    VCMapObjeto *Abre(T eTipo, char const *pszID)
    {
        m_pVista = m_p->Abre<VCMapObjetoTreeEditView>(eTipo, pszID);
        return m_pVista->GetMapObjeto();
    }
    VCTreeView *Arbol() const { return m_pVista->GetTreeView(); }
    // The cast is unchecked: the tree must show a VCMapObjetoModel directly, without a proxy
    // model.
    VCMapObjetoModel *Modelo() const { return static_cast<VCMapObjetoModel *>(Arbol()->model()); }
    QModelIndex Fila(VCMapObjeto const *pObjeto) const { return Modelo()->GetIndexObjeto(pObjeto); }
    VCMapObjeto *Actual() const { return Modelo()->GetMapObjeto(Arbol()->currentIndex()); }

    QAction *Accion(QString const &szTexto) const
    {
        const QList<QAction *> acciones = Arbol()->actions();
        // The tree must have an action with exactly this text, including any "&".
        return *std::find_if(acciones.begin(), acciones.end(), [&](QAction const *pAction) { return pAction->text() == szTexto; });
    }
    void Haz(QString const &szTexto) const
    {
        QVERIFY2(Accion(szTexto)->isEnabled(), qPrintable(szTexto));
        Accion(szTexto)->trigger();
        m_p->Calma();
    }
    // Selects the entry with this text or, if there is none, the first one that contains it.
    void EligeEnLista(QWidget *pWidget, QString const &szTexto) const
    {
        auto *pCombo = qobject_cast<QComboBox *>(pWidget);
        QVERIFY2(pCombo, qPrintable(szTexto));
        // With the entries "Fecha larga" and "Fecha", the text "Fecha" gives row 1 and "larga"
        // gives row 0.
        const int nFila = pCombo->findText(szTexto) >= 0 ? pCombo->findText(szTexto) : pCombo->findText(szTexto, Qt::MatchContains);
        QVERIFY2(nFila >= 0, qPrintable(szTexto));
        pCombo->setCurrentIndex(nFila);
        // setCurrentIndex doesn't emit activated, which Qt reserves for a user's choice, so slots
        // connected to it need this.
        emit pCombo->activated(nFila);
        m_p->Calma();
    }
    // Exports the view to a PDF file and returns its text. Without szSenda the file is kept only if FOTOS names a folder.
    QString ExportaPdf(QString const &szPropuesto, QString szSenda = QString()) const
    {
        // Deleted with its contents on return, so the PDF must be read before that.
        const QTemporaryDir carpeta;
        if (szSenda.isEmpty())
            szSenda = QDir(qEnvironmentVariable("FOTOS", carpeta.path())).filePath("entorno_" + szPropuesto);
        // Must be set up before Haz triggers the export, which brings up the dialog. The lambda
        // holds references to local variables, so it has to run before this method returns.
        AlAbrirDialogo([&](QWidget *pDialogo) {
            auto *pFichero = qobject_cast<QFileDialog *>(pDialogo);
            QCOMPARE(QFileInfo(pFichero->selectedFiles().first()).fileName(), szPropuesto);
            // Otherwise an existing file would raise a second question, which nothing here
            // answers.
            pFichero->setOption(QFileDialog::DontConfirmOverwrite);
            pFichero->findChild<QLineEdit *>("fileNameEdit")->setText(szSenda);
            // accept() is protected in QFileDialog but public in QDialog; being virtual, it still
            // runs the file dialog's version.
            static_cast<QDialog *>(pFichero)->accept();
        });
        Haz("Imprimir a fichero pdf");
        QProcess lector;
        // Without a file the process isn't started, waitForFinished returns false and the result
        // is empty.
        if (QFileInfo(szSenda).isFile())
            lector.start("pdftotext", {"-layout", szSenda, "-"});
        return lector.waitForFinished() ? QString::fromUtf8(lector.readAll()) : QString();
    }

    std::unique_ptr<EntornoAbierto> m_p;
    QPointer<VCMapObjetoTreeEditView> m_pVista;
};

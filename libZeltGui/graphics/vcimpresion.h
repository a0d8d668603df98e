#pragma once
#include <QIODevice>
#include <QTemporaryDir>
#include <functional>

class QPageLayout;
class QPagedPaintDevice;
class QPainter;
class QPrintDialog;
class QPrinter;

// Qt's printers and PDF writers don't report most failures. These functions and classes detect them.

// Sets the page layout. A printer that can't print up to the margins rejects the whole layout: then size, orientation and
// margins are set one by one, so that at least the paper is right.
void PonHoja(QPagedPaintDevice *pPapel, QPageLayout const &hoja);
// Shows the dialog. False: the user has cancelled. Restores the paper size of the report if Qt's dialog
// has replaced it with the printer's default.
bool PideImpresora(QPrintDialog &dialogo);
// Begins painting. False: the printer is no longer installed, or can't be started.
bool EmpiezaAImprimir(QPainter &painter, QPrinter *pPrinter);
// Ends the painter. False: the printer has failed, or its queue rejects the job.
bool AcabaDeImprimir(QPainter &painter, QPrinter *pPrinter);
// True while Qt's print preview uses the printer: its pages are recorded, not printed.
bool EsDeVistaPrevia(QPrinter const *pPrinter);
// Ends the painter without printing what it has drawn.
void AbandonaImpresion(QPainter &painter, QPrinter *pPrinter);
// Prints into the printer's output file. If this fails, the file stays as it was.
bool ImprimeEnFichero(QPrinter *pPrinter, std::function<bool(QPainter &)> const &pinta, QString &szError);

// The device for a QPdfWriter. It forwards the data to another device, which can be opened later, and
// detects write errors, which QPdfWriter ignores.
class VCPasoDeEscritura : public QIODevice
{
public:
    VCPasoDeEscritura();
    bool isSequential() const override { return true; }
    void Empieza(QIODevice *pDestino);
    bool Termina();                                       // false: not all bytes were written
    bool VaBien() const { return m_bBien; }

protected:
    qint64 readData(char *, qint64) override { return -1; }
    qint64 writeData(char const *pDatos, qint64 nBytes) override;

private:
    QIODevice *m_pDestino = nullptr;
    bool m_bBien = true;
};

// While this object exists, a printer that writes a file writes to a temporary file instead.
class VCCopiaImpresa
{
public:
    explicit VCCopiaImpresa(QPrinter *pPrinter);
    ~VCCopiaImpresa();
    Q_DISABLE_COPY(VCCopiaImpresa)

    QString GetFichero() const { return m_szFichero; }    // the printer's own output file
    bool Entrega(QIODevice &destino) const;               // copies the file once the painter has ended; false: incomplete

private:
    QPrinter *m_pPrinter;
    QString m_szFichero;
    QTemporaryDir m_carpeta;
};

// Copies from the current position of origen to its end.
bool CopiaContenido(QIODevice &origen, QIODevice &destino);

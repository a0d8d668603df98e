#pragma once
#include <QSyntaxHighlighter>

class VCMapObjeto;

// Colours the names and text literals of a formula. A name may contain blanks, so it can also continue on the next line.
class VCFormulaHighlighter : public QSyntaxHighlighter
{
    Q_OBJECT
public:
    explicit VCFormulaHighlighter(QTextDocument *pDocument);

    VCMapObjeto const *m_pMOOrigen = nullptr;                // object whose local variables are coloured; then call rehighlight()

protected:
    void highlightBlock(QString const &szText) override;

private:
    // Kinds of token. Also the state of a text block whose last token continues in the next one.
    enum ETipo {
        ePalabra = -2, eNinguno, eCampo, eVariable, eVariableLocal, eVariableSistema, eLiteral, eFuncion, eFuncionCampo,
        eFuncionDll, eFuncionProceso, eConstante, eFuncionRemota
    };

    // These return the place of the last character that they have handled, or -1 if the word is
    // unknown or the token continues in the next line.
    int FormateaTexto(int nTipo, QString const &szText, int nDesde);
    int FormateaPalabra(QString const &szText, int nDesde);
    int FormateaFuncion(ETipo eTipo, QString const &szText, int nDesde);
    int FormateaHasta(int nTipo, QString const &szText, int nDesde, int nFin);       // nFin: behind the token; -1: end of line

    static ETipo GetTipoEn(QString const &szText, int nPosicion);
    static bool EsVacio(QChar c);
    static int BuscaDelimitador(QString const &szText, int nDesde);
    static QString Trim(QString const &szText, int nDesde, int nFin);                // removes all blanks, also inside

    QList<QTextCharFormat> m_aFormatos;
};

/*
 * Implements a calculator whose display is also its input: slots read the operand from the display
 * text and write results back to it. A pending sum and a pending product are kept apart, each with
 * the caption of its operator, which gives multiplication and division precedence. Keys of the
 * keyboard are turned into clicks on the buttons, so both ways of input run the same slots.
 * m_bEsperaOperando links the steps: after a result it makes the next digit start a new number.
 * The order of the buttons in m_aBotones must match ETecla, as layout and keyboard find them by
 * position.
 */
#include "vccalculadorawidget.h"
#include "numeros.h"
#include <QGridLayout>
#include <QKeyEvent>
#include <QLineEdit>
#include <QLocale>
#include <QRegularExpressionValidator>

// The index is the operator number for GetTextoBoton(), from 0 to 3 without a range check. The
// translated caption also identifies the operator in calcular(), so the four must differ in each
// language.
static char const *const _aszTextoBotones[] = {
    QT_TRANSLATE_NOOP("VCCalculadoraWidget", "+"), QT_TRANSLATE_NOOP("VCCalculadoraWidget", "-"),
    QT_TRANSLATE_NOOP("VCCalculadoraWidget", "×"), QT_TRANSLATE_NOOP("VCCalculadoraWidget", "÷")};

VCCalcuBoton::VCCalcuBoton(QString const &szTexto, QWidget *pParent)
    : QToolButton(pParent)
{
    setText(szTexto);
    setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Preferred);
}

QSize VCCalcuBoton::sizeHint() const
{
    // Adds 20 pixels of height and makes the button at least as wide as it is high: a hint of 30
    // by 25 becomes 45 by 45.
    const QSize size = QToolButton::sizeHint() + QSize(0, 20);
    return {qMax(size.width(), size.height()), size.height()};
}

// --- Keys --------------------------------------------------------------------------------------------------------------

VCCalculadoraWidget::VCCalculadoraWidget(QWidget *pParent)
    : QWidget(pParent)
    , m_pDisplay(new QLineEdit(QStringLiteral("0"), this))
{
    QFont fuente = m_pDisplay->font();
    // QFontInfo gives a point size even if the font was set in pixels, where the font's own
    // pointSizeF() is -1.
    fuente.setPointSizeF(QFontInfo(fuente).pointSizeF() * 1.6);
    m_pDisplay->setFont(fuente);
    m_pDisplay->installEventFilter(this);
    setFocusProxy(m_pDisplay);
    // Restricts what the user types or pastes. setText() is not held back by it, so results with
    // an exponent and the error text can still be shown.
    m_pDisplay->setValidator(new QRegularExpressionValidator(QRegularExpression(QStringLiteral("[-+−\\d.,'’\\s\\p{Sc}]*")), this));
    // textEdited is not emitted by setText(), so this runs for the user's own edits, such as a
    // paste, and not for results. Text without a readable number aborts the operation; an emptied
    // display does not.
    connect(m_pDisplay, &QLineEdit::textEdited, this, [this](QString const &szPegado) {
        m_bEsperaOperando = false;
        if (NumeroTecleado(szPegado).isEmpty() && !szPegado.isEmpty())
            abortarOperacion();
    });

    for (int n = 0; n < 10; n++)
        m_aBotones.append(createBoton(QString::number(n), SLOT(onDigitClicked())));
    // Same order as ETecla: the digits take places 0 to 9, the decimal point is 10 and the equals
    // key 27. A new key needs its place in both.
    const std::pair<QString, char const *> aTeclas[] = {
        {QLocale().decimalPoint(), SLOT(onPuntoDecimalClicked())},
        {tr("±"), SLOT(onCambioSignoClicked())},
        {tr("<--"), SLOT(onBackspaceClicked())},
        {tr("Borrar"), SLOT(onClearClicked())},
        {tr("Borrar todo"), SLOT(onClearAllClicked())},
        {tr("MC"), SLOT(onMemClearClicked())},
        {tr("MR"), SLOT(onMemReadClicked())},
        {tr("MS"), SLOT(onMemSetClicked())},
        {tr("M+"), SLOT(OnMemMasClicked())},
        {GetTextoBoton(0), SLOT(onSumaRestaClicked())},
        {GetTextoBoton(1), SLOT(onSumaRestaClicked())},
        {GetTextoBoton(2), SLOT(onMultiplicacionDivisionClicked())},
        {GetTextoBoton(3), SLOT(onMultiplicacionDivisionClicked())},
        {tr("Raíz"), SLOT(onRaizClicked())},
        {tr("x²"), SLOT(onPotenciaClicked())},
        {tr("%"), SLOT(onPorcentageClicked())},
        {tr("1/x"), SLOT(onInversoClicked())},
        {tr("="), SLOT(onIgualClicked())},
    };
    for (auto const &tecla : aTeclas)
        m_aBotones.append(createBoton(tecla.first, tecla.second));
    LayoutEstandar(false);
}

VCCalcuBoton *VCCalculadoraWidget::createBoton(QString const &szTexto, char const *pszSlot)
{
    auto *pBoton = new VCCalcuBoton(szTexto, this);
    pBoton->hide();
    // The slot is found by name at run time: a wrong name gives a warning and a dead button, not a
    // compile error.
    connect(pBoton, SIGNAL(clicked()), this, pszSlot);
    return pBoton;
}

QString VCCalculadoraWidget::GetTextoBoton(int nOperador)
{
    return tr(_aszTextoBotones[nOperador]);
}

void VCCalculadoraWidget::Coloca(QGridLayout *pLayout, int nTecla, int nFila, int nColumna, int nAncho)
{
    pLayout->addWidget(m_aBotones.at(nTecla), nFila, nColumna, 1, nAncho);
    m_aBotones.at(nTecla)->show();
}

void VCCalculadoraWidget::LayoutEstandar(bool bConSigno)
{
    // A widget accepts no second layout while it has one. Deleting the layout leaves the buttons
    // alive, as they are children of this widget.
    delete layout();
    // The sign key may be visible from an earlier layout; Coloca() shows it again if bConSigno
    // asks for it.
    m_aBotones.at(eSigno)->hide();
    auto *pLayout = new QGridLayout(this);
    pLayout->addWidget(m_pDisplay, 0, 0, 1, 6);
    addBotonesClearToLayout(pLayout, 1, 0);
    addBotonesMemToLayout(pLayout, 2, 0);
    addBotonesDigitosToLayout(pLayout, 2, 1, bConSigno);
    addBotonesBasicOpToLayout(pLayout, 2, 4);
    addBotonesAdvandedOpToLayout(pLayout, 2, 5);
}

void VCCalculadoraWidget::addBotonesClearToLayout(QGridLayout *pLayout, int nFila, int nColumna)
{
    // Each key spans two columns, so the three start at columns 0, 2 and 4 and fill the six
    // columns of the grid.
    for (const ETecla eTecla : {eRetroceso, eBorrar, eBorrarTodo})
        Coloca(pLayout, eTecla, nFila, nColumna + 2 * (eTecla - eRetroceso), 2);
}

void VCCalculadoraWidget::addBotonesMemToLayout(QGridLayout *pLayout, int nFila, int nColumna)
{
    for (const ETecla eTecla : {eMC, eMR, eMS, eMMas})
        Coloca(pLayout, eTecla, nFila++, nColumna);
}

void VCCalculadoraWidget::addBotonesDigitosToLayout(QGridLayout *pLayout, int nFila, int nColumna, bool bConSigno)
{
    // Puts 7, 8 and 9 in the top row, as on a keypad: 7 gets row (9 - 7) / 3 = 0 and column 6 % 3
    // = 0, while 2 gets row 2 and column 1.
    for (int n = 1; n <= 9; n++)
        Coloca(pLayout, n, nFila + (9 - n) / 3, nColumna + (n - 1) % 3);
    // Without the sign key, zero takes two columns and the point the third; with it, the three
    // keys take one column each.
    Coloca(pLayout, 0, nFila + 3, nColumna, bConSigno ? 1 : 2);
    Coloca(pLayout, ePunto, nFila + 3, nColumna + (bConSigno ? 1 : 2));
    if (bConSigno)
        Coloca(pLayout, eSigno, nFila + 3, nColumna + 2);
}

void VCCalculadoraWidget::addBotonesBasicOpToLayout(QGridLayout *pLayout, int nFila, int nColumna)
{
    for (const ETecla eTecla : {eEntre, ePor, eMenos, eMas})
        Coloca(pLayout, eTecla, nFila++, nColumna);
}

void VCCalculadoraWidget::addBotonesAdvandedOpToLayout(QGridLayout *pLayout, int nFila, int nColumna)
{
    for (const ETecla eTecla : {eRaiz, ePorcentaje, eInverso, eIgual})
        Coloca(pLayout, eTecla, nFila++, nColumna);
}

bool VCCalculadoraWidget::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    // Period and comma both stand for the decimal point, whatever the locale uses.
    static const QHash<int, int> teclas {
        {Qt::Key_Period, ePunto}, {Qt::Key_Comma, ePunto}, {Qt::Key_Backspace, eRetroceso}, {Qt::Key_Delete, eBorrar},
        {Qt::Key_Plus, eMas}, {Qt::Key_Minus, eMenos}, {Qt::Key_Asterisk, ePor}, {Qt::Key_Slash, eEntre},
        {Qt::Key_Percent, ePorcentaje}, {Qt::Key_Equal, eIgual}, {Qt::Key_Return, eIgual}, {Qt::Key_Enter, eIgual}};
    const int nCodigo = pEvento->type() == QEvent::KeyPress ? static_cast<QKeyEvent *>(pEvento)->key() : 0;
    const int nTecla = nCodigo >= Qt::Key_0 && nCodigo <= Qt::Key_9 ? nCodigo - Qt::Key_0 : teclas.value(nCodigo, -1);
    // Other keys and events go on to the line edit, so the cursor keys and paste keep working.
    if (nTecla < 0)
        return QWidget::eventFilter(pObjeto, pEvento);
    // click() makes the button the sender, which TextoPulsado() needs. Returning true keeps the
    // line edit from also inserting the character.
    m_aBotones.at(nTecla)->click();
    return true;
}

// --- The display, which has the user's decimal point -------------------------------------------------------------------

VCDecimal VCCalculadoraWidget::GetValor() const
{
    // The exponent is cut off before the number is read and then put back: "1,5E+20" is split into
    // "1,5" and "E+20".
    const QString szTexto = m_pDisplay->text(), szExponente = szTexto.section(QLatin1Char('E'), 1, 1, QString::SectionIncludeLeadingSep);
    return VCDecimal((NumeroTecleado(szTexto.chopped(szExponente.size())) + szExponente).toLatin1().constData());
}

void VCCalculadoraWidget::Muestra(VCDecimal const &nValor)
{
    m_pDisplay->setText(nValor.toString().replace(QLatin1Char('.'), QLocale().decimalPoint()));
    m_pDisplay->setCursorPosition(0);                    // shows the first digits of a long number
    m_bEsperaOperando = true;
}

void VCCalculadoraWidget::addTextToDisplay(QString const &szTexto)
{
    m_pDisplay->setText(m_pDisplay->text() + szTexto);
}

QString VCCalculadoraWidget::TextoPulsado() const
{
    // sender() is set only while a slot runs from a signal; in a direct call the caption is empty.
    auto const *pBoton = qobject_cast<QAbstractButton *>(sender());
    return pBoton ? pBoton->text() : QString();
}

void VCCalculadoraWidget::onDigitClicked()
{
    // A zero on a lone zero changes nothing, not even m_bEsperaOperando, so the next digit still
    // replaces it.
    if (m_pDisplay->text() == QLatin1String("0") && TextoPulsado() == QLatin1String("0"))
        return;
    if (std::exchange(m_bEsperaOperando, false))
        m_pDisplay->clear();
    addTextToDisplay(TextoPulsado());
}

void VCCalculadoraWidget::onPuntoDecimalClicked()
{
    if (std::exchange(m_bEsperaOperando, false))
        m_pDisplay->setText(QStringLiteral("0"));
    if (!m_pDisplay->text().contains(QLocale().decimalPoint()))
        addTextToDisplay(QLocale().decimalPoint());
}

void VCCalculadoraWidget::onCambioSignoClicked()
{
    // Zero stays without a sign. Below zero the first character is the sign, so "-5" becomes "5".
    if (GetValor() > 0)
        m_pDisplay->setText(tr("-") + m_pDisplay->text());
    else if (GetValor() < 0)
        m_pDisplay->setText(m_pDisplay->text().mid(1));
}

void VCCalculadoraWidget::onBackspaceClicked()
{
    // A result cannot be shortened: the second branch tests the flag here, and onClearClicked()
    // does so for a single character.
    if (m_pDisplay->text().size() <= 1)
        onClearClicked();
    else if (!m_bEsperaOperando)
        m_pDisplay->setText(m_pDisplay->text().chopped(1));
}

void VCCalculadoraWidget::onClearClicked()
{
    // Clears just the number being typed. Pending operations stay, so a wrong operand can be
    // entered again.
    if (!m_bEsperaOperando)
        Muestra(0);
}

void VCCalculadoraWidget::onClearAllClicked()
{
    // The memory is kept, also when an operation is aborted.
    m_nSuma = m_nProducto = 0;
    m_szOperadorSuma.clear();
    m_szOperadorProducto.clear();
    Muestra(0);
}

void VCCalculadoraWidget::abortarOperacion()
{
    onClearAllClicked();
    // Written after the reset, which has shown 0 and set m_bEsperaOperando, so the next digit
    // replaces this text.
    m_pDisplay->setText(tr("####"));
}

// --- Operations --------------------------------------------------------------------------------------------------------

bool VCCalculadoraWidget::calcular(VCDecimal nOperando, QString const &szOperador)
{
    // An empty operator matches no caption and leaves both totals alone; doIgualResult() relies on
    // that when no sum is pending.
    if (szOperador == GetTextoBoton(0))
        m_nSuma += nOperando;
    else if (szOperador == GetTextoBoton(1))
        m_nSuma -= nOperando;
    else if (szOperador == GetTextoBoton(2))
        m_nProducto *= nOperando;
    else if (szOperador == GetTextoBoton(3) && nOperando.IsZero())
        return false;
    else if (szOperador == GetTextoBoton(3))
        m_nProducto /= nOperando;
    return true;
}

// Completes a pending multiplication or division with nOperando, which then contains the result. False: aborted.
bool VCCalculadoraWidget::CierraProducto(VCDecimal &nOperando)
{
    if (m_szOperadorProducto.isEmpty())
        return true;
    if (!calcular(nOperando, std::exchange(m_szOperadorProducto, QString()))) {
        abortarOperacion();
        return false;
    }
    // For 6 ÷ 4, m_nProducto held 6 and nOperando 4; now nOperando is 1.5 and m_nProducto is back
    // to zero.
    nOperando = std::exchange(m_nProducto, VCDecimal());
    return true;
}

bool VCCalculadoraWidget::doIgualResult()
{
    VCDecimal nOperando = GetValor();
    // The product must be closed before the sum. In 2 + 3 × 4 =, m_nSuma is 2 and m_nProducto 3;
    // the 4 becomes 12 here, and the sum then gives 14.
    if (!CierraProducto(nOperando))
        return false;
    if (m_szOperadorSuma.isEmpty())
        m_nSuma = nOperando;
    return calcular(nOperando, std::exchange(m_szOperadorSuma, QString()));
}

void VCCalculadoraWidget::onSumaRestaClicked()
{
    if (!doIgualResult())
        return;
    Muestra(m_nSuma);
    // Stored last, because doIgualResult() uses up the operator that was pending before.
    m_szOperadorSuma = TextoPulsado();
}

void VCCalculadoraWidget::onMultiplicacionDivisionClicked()
{
    VCDecimal nOperando = GetValor();
    if (!CierraProducto(nOperando))
        return;
    // The product so far stays as the left operand. A pending sum is not touched, so it waits
    // until the product is complete.
    Muestra(m_nProducto = nOperando);
    m_szOperadorProducto = TextoPulsado();
}

void VCCalculadoraWidget::onIgualClicked()
{
    if (doIgualResult())
        Muestra(std::exchange(m_nSuma, VCDecimal()));
}

void VCCalculadoraWidget::onPorcentageClicked()
{
    // Divides the whole result by 100, pending operations included: 50 + 10 followed by this key
    // gives 0.6.
    if (doIgualResult())
        Muestra(std::exchange(m_nSuma, VCDecimal()) / 100);
}

void VCCalculadoraWidget::onRaizClicked()
{
    // Works on the displayed number alone and leaves pending operations in place: 9 + 16, root,
    // equals gives 13. A negative number aborts everything.
    if (GetValor() < 0)
        abortarOperacion();
    else
        Muestra(sqrt(GetValor()));
}

void VCCalculadoraWidget::onPotenciaClicked()
{
    Muestra(pow(GetValor(), VCDecimal(2)));
}

void VCCalculadoraWidget::onInversoClicked()
{
    if (GetValor().IsZero())
        abortarOperacion();
    else
        Muestra(VCDecimal(1.0) / GetValor());
}

// --- Memory ------------------------------------------------------------------------------------------------------------

void VCCalculadoraWidget::onMemClearClicked()
{
    m_nMemoria = 0;
}

void VCCalculadoraWidget::onMemReadClicked()
{
    Muestra(m_nMemoria);
}

// Leaves the memory unchanged if the operation is aborted.
void VCCalculadoraWidget::onMemSetClicked()
{
    // Stores the completed result, not just the last operand: 2 + 3 puts 5 in the memory.
    if (doIgualResult())
        Muestra(m_nMemoria = std::exchange(m_nSuma, VCDecimal()));
}

void VCCalculadoraWidget::OnMemMasClicked()
{
    onIgualClicked();
    // Read from the display because onIgualClicked() has set m_nSuma back to zero. With 10 in the
    // memory, 2 + 3 makes it 15.
    m_nMemoria += GetValor();
}

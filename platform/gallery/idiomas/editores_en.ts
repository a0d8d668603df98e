<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en" sourcelanguage="es">
<context>
    <name>Galeria</name>
    <message>
        <source>Sin formato</source>
        <translation>Plain</translation>
    </message>
    <message>
        <source>Local</source>
        <translation>Local</translation>
    </message>
    <message>
        <source>Moneda</source>
        <translation>Currency</translation>
    </message>
    <message>
        <source>Acciones</source>
        <translation>Actions</translation>
    </message>
    <message>
        <source>Poner a cero</source>
        <translation>Set to zero</translation>
    </message>
    <message>
        <source>Con menú</source>
        <translation>With a menu</translation>
    </message>
    <message>
        <source>Deslizador</source>
        <translation>Slider</translation>
    </message>
    <message>
        <source>Dial</source>
        <translation>Dial</translation>
    </message>
    <message>
        <source>Fecha y hora</source>
        <translation>Date and time</translation>
    </message>
    <message>
        <source>Fecha</source>
        <translation>Date</translation>
    </message>
    <message>
        <source>Fecha vacía</source>
        <translation>Blank date</translation>
    </message>
    <message>
        <source>Hora</source>
        <translation>Time</translation>
    </message>
    <message>
        <source>Con calendario</source>
        <translation>With a calendar</translation>
    </message>
    <message>
        <source>Una línea</source>
        <translation>One line</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
    <message>
        <source>Fichero</source>
        <translation>File</translation>
    </message>
    <message>
        <source>Fuente</source>
        <translation>Font</translation>
    </message>
    <message>
        <source>Elija una acción</source>
        <translation>Choose an action</translation>
    </message>
    <message>
        <source>Menú</source>
        <translation>Menu</translation>
    </message>
    <message>
        <source>Visible</source>
        <translation>Visible</translation>
    </message>
    <message>
        <source>Con borde</source>
        <translation>With a border</translation>
    </message>
    <message>
        <source>Solo lectura</source>
        <translation>Read-only</translation>
    </message>
    <message>
        <source>Estilos</source>
        <translation>Styles</translation>
    </message>
    <message>
        <source>Lista</source>
        <translation>List</translation>
    </message>
    <message>
        <source>Texto en una caja,
que se edita aparte</source>
        <translation>Text in a box,
edited apart</translation>
    </message>
    <message>
        <source>Notas</source>
        <translation>Notes</translation>
    </message>
    <message>
        <source>Números</source>
        <translation>Numbers</translation>
    </message>
    <message>
        <source>Fechas</source>
        <translation>Dates</translation>
    </message>
    <message>
        <source>Textos</source>
        <translation>Texts</translation>
    </message>
    <message>
        <source>&lt;h2&gt;Condiciones&lt;/h2&gt;&lt;p&gt;El pago será &lt;b&gt;a treinta días&lt;/b&gt;.&lt;/p&gt;&lt;ol&gt;&lt;li&gt;Factura&lt;/li&gt;&lt;li&gt;Albarán&lt;/li&gt;&lt;/ol&gt;</source>
        <translation>&lt;h2&gt;Terms&lt;/h2&gt;&lt;p&gt;Payment is due &lt;b&gt;in thirty days&lt;/b&gt;.&lt;/p&gt;&lt;ol&gt;&lt;li&gt;Invoice&lt;/li&gt;&lt;li&gt;Delivery note&lt;/li&gt;&lt;/ol&gt;</translation>
    </message>
    <message>
        <source>Color</source>
        <translation>Colour</translation>
    </message>
    <message>
        <source>Paleta</source>
        <translation>Palette</translation>
    </message>
    <message>
        <source>Imagen</source>
        <translation>Image</translation>
    </message>
    <message>
        <source>Editores</source>
        <translation>Editors</translation>
    </message>
    <message>
        <source>Texto y colores</source>
        <translation>Text and colours</translation>
    </message>
</context>
</TS>

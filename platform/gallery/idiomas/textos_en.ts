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
        <translation>Color</translation>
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
        <translation>Text and colors</translation>
    </message>
    <message>
        <source>Órdenes</source>
        <translation>Orders</translation>
    </message>
    <message>
        <source>Usuario/contraseña incorrectos</source>
        <translation>Wrong user or password</translation>
    </message>
    <message>
        <source>Entorno</source>
        <translation>Shell</translation>
    </message>
    <message>
        <source>Diálogos y asistentes</source>
        <translation>Dialogs and wizards</translation>
    </message>
    <message>
        <source>Estilo</source>
        <translation>Style</translation>
    </message>
    <message>
        <source>Iconos</source>
        <translation>Icons</translation>
    </message>
    <message>
        <source>Controles sueltos</source>
        <translation>Single controls</translation>
    </message>
    <message>
        <source>Clientes</source>
        <translation>Customers</translation>
    </message>
    <message>
        <source>Artículos</source>
        <translation>Items</translation>
    </message>
    <message>
        <source>Ventana y paneles</source>
        <translation>Window and panels</translation>
    </message>
    <message>
        <source>Impresoras lógicas</source>
        <translation>Logical printers</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Facturas</source>
        <translation>Invoices</translation>
    </message>
    <message>
        <source>Impresora</source>
        <translation>Printer</translation>
    </message>
    <message>
        <source>Elija la impresora de cada documento</source>
        <translation>Choose the printer of each document</translation>
    </message>
    <message>
        <source>Campos</source>
        <translation>Fields</translation>
    </message>
    <message>
        <source>Nueva rejilla</source>
        <translation>New grid</translation>
    </message>
    <message>
        <source>Se creará la rejilla CLIENTES</source>
        <translation>The grid CLIENTES will be created</translation>
    </message>
    <message>
        <source>Nueva tabla</source>
        <translation>New table</translation>
    </message>
    <message>
        <source>Activos</source>
        <translation>Enabled</translation>
    </message>
    <message>
        <source>Desactivados</source>
        <translation>Disabled</translation>
    </message>
    <message>
        <source>Texto de una línea</source>
        <translation>A line of text</translation>
    </message>
    <message>
        <source>Escriba un nombre</source>
        <translation>Type a name</translation>
    </message>
    <message>
        <source>Proveedores</source>
        <translation>Suppliers</translation>
    </message>
    <message>
        <source>Enviar copia</source>
        <translation>Send a copy</translation>
    </message>
    <message>
        <source>Al contado</source>
        <translation>Cash</translation>
    </message>
    <message>
        <source>A plazos</source>
        <translation>In instalments</translation>
    </message>
    <message>
        <source>Código</source>
        <translation>Code</translation>
    </message>
    <message>
        <source>Saldo</source>
        <translation>Balance</translation>
    </message>
    <message>
        <source>Cliente %1</source>
        <translation>Customer %1</translation>
    </message>
    <message>
        <source>Saldos</source>
        <translation>Balances</translation>
    </message>
    <message>
        <source>Vencimientos</source>
        <translation>Due dates</translation>
    </message>
    <message>
        <source>Dirección IP</source>
        <translation>IP address</translation>
    </message>
    <message>
        <source>Tabla de clientes</source>
        <translation>Table of customers</translation>
    </message>
    <message>
        <source>Texto con icono</source>
        <translation>Text with icon</translation>
    </message>
    <message>
        <source>Regla</source>
        <translation>Ruler</translation>
    </message>
    <message>
        <source>Regla vertical</source>
        <translation>Vertical ruler</translation>
    </message>
    <message>
        <source>Progreso</source>
        <translation>Progress</translation>
    </message>
    <message>
        <source>Izquierda</source>
        <translation>Left</translation>
    </message>
    <message>
        <source>Derecha</source>
        <translation>Right</translation>
    </message>
    <message>
        <source>Separador</source>
        <translation>Splitter</translation>
    </message>
    <message>
        <source>Lápiz</source>
        <translation>Pencil</translation>
    </message>
    <message>
        <source>Relleno</source>
        <translation>Fill</translation>
    </message>
    <message>
        <source>Tomar color</source>
        <translation>Pick color</translation>
    </message>
    <message>
        <source>Cursores</source>
        <translation>Cursors</translation>
    </message>
    <message>
        <source>Esquina</source>
        <translation>Corner</translation>
    </message>
    <message>
        <source>Apunte a las pestañas de la derecha: los paneles aparecen y, medio segundo después de dejarlos, se esconden.</source>
        <translation>Point at the tabs on the right: the panels appear and, half a second after you leave them, hide again.</translation>
    </message>
    <message>
        <source>Archivo</source>
        <translation>File</translation>
    </message>
    <message>
        <source>Abrir</source>
        <translation>Open</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Save</translation>
    </message>
    <message>
        <source>Alta</source>
        <translation>New</translation>
    </message>
    <message>
        <source>Buscar</source>
        <translation>Find</translation>
    </message>
    <message>
        <source>Tablas</source>
        <translation>Tables</translation>
    </message>
    <message>
        <source>Ancho</source>
        <translation>Width</translation>
    </message>
    <message>
        <source>Propiedades</source>
        <translation>Properties</translation>
    </message>
    <message>
        <source>Ayuda</source>
        <translation>Help</translation>
    </message>
    <message>
        <source>Mensajes</source>
        <translation>Messages</translation>
    </message>
    <message>
        <source>Preparado</source>
        <translation>Ready</translation>
    </message>
    <message>
        <source>Galería de controles</source>
        <translation>Gallery of controls</translation>
    </message>
    <message>
        <source>Páginas</source>
        <translation>Pages</translation>
    </message>
    <message>
        <source>&amp;Idioma</source>
        <translation>&amp;Language</translation>
    </message>
    <message>
        <source>¿Guardar los cambios de CLIENTES?</source>
        <translation>Save the changes to CLIENTES?</translation>
    </message>
    <message>
        <source>Diálogos de Qt</source>
        <translation>Dialogs of Qt</translation>
    </message>
    <message>
        <source>Listas y árboles</source>
        <translation>Lists and trees</translation>
    </message>
    <message>
        <source>Dibujo y calendario</source>
        <translation>Drawing and calendar</translation>
    </message>
    <message>
        <source>Instrumentos</source>
        <translation>Instruments</translation>
    </message>
    <message>
        <source>Zona %1</source>
        <translation>Region %1</translation>
    </message>
    <message>
        <source>Total</source>
        <translation>Total</translation>
    </message>
    <message>
        <source>Árbol</source>
        <translation>Tree</translation>
    </message>
    <message>
        <source>Tabla con pie y navegador</source>
        <translation>Table with footer and navigator</translation>
    </message>
    <message>
        <source>Fuentes</source>
        <translation>Fonts</translation>
    </message>
    <message>
        <source>Negrita</source>
        <translation>Bold</translation>
    </message>
    <message>
        <source>Cursiva</source>
        <translation>Italic</translation>
    </message>
    <message>
        <source>Subrayado</source>
        <translation>Underline</translation>
    </message>
    <message>
        <source>Tachado</source>
        <translation>Strike out</translation>
    </message>
    <message>
        <source>Original centrado</source>
        <translation>Original centered</translation>
    </message>
    <message>
        <source>Estirar / Encoger</source>
        <translation>Stretch / Shrink</translation>
    </message>
    <message>
        <source>Proporcionar sin ampliar</source>
        <translation>Fit without enlarging</translation>
    </message>
    <message>
        <source>Proporcionar</source>
        <translation>Fit</translation>
    </message>
    <message>
        <source>Mosaico</source>
        <translation>Tile</translation>
    </message>
    <message>
        <source>Original</source>
        <translation>Original</translation>
    </message>
</context>
</TS>

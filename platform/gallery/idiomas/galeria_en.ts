<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Galeria</name>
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
        <translation>Pick colour</translation>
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
</context>
</TS>

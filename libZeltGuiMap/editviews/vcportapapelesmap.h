#pragma once

// The clipboard of the edit views, which reach it through the application object.
class VCPortaPapelesMap
{
};
